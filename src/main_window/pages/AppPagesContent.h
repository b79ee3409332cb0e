#pragma once

#include "shell/AppPages.h"

#include <QUrl>

// Which view each page is. Views are loaded only once their page is opened.
namespace AppPagesContent {
// Empty for a page that this installation doesn't have.
QUrl content(AppPages::Page page);
} // namespace AppPagesContent
