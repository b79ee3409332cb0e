#include "FernModel.h"

#include "shell/window/LoomWindowManager.h"

#include <QTextBoundaryFinder>

namespace {

constexpr QSizeF windowSize(472, 519);
constexpr int groupLength = 3;

} // namespace

FernModel::FernModel(BinaryMessenger &host, LoomWindowManager &window)
    : m_window(window), m_channel(host, QStringLiteral("com.ostrane.viewer/fern"))
{
    m_channel.on("show", [this](bool shown) {
        if (m_isShown && !shown)
            closePage();
        m_isShown = shown;
    });
    m_channel.on("displayCode", [this](const QString &code) { m_code = code; });
    // Of older hosts; the page says both itself.
    m_channel.on("setDownloadUrl", [](const QString &) {});
    m_channel.on("showStatusText", [](const QString &) {});
}

FernModel::~FernModel()
{
    m_window.removeListener(this);
}

QStringList FernModel::codeGroups() const
{
    const QString code = m_code;
    QStringList groups;
    // As people count characters.
    QTextBoundaryFinder characters(QTextBoundaryFinder::Grapheme, code);
    qsizetype start = 0;
    int length = 0;
    for (qsizetype end = characters.toNextBoundary(); end >= 0; end = characters.toNextBoundary()) {
        if (++length == groupLength || end == code.size()) {
            groups.append(code.sliced(start, end - start));
            start = end;
            length = 0;
        }
    }
    return groups;
}

void FernModel::openPage()
{
    m_window.addListener(this);
    m_window.setSize(windowSize);
    m_window.setMinimumSize(windowSize);
}

void FernModel::closePage()
{
    m_window.removeListener(this);
    m_window.setMinimumSize({0, 0});
}
