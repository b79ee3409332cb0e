#include "MessageCatalogue.h"

#include <unicode/unumberformatter.h>
#include <unicode/upluralrules.h>

#include <array>

bool MessageCatalogue::isPlural(qint64 count, QStringView category) const
{
    static constexpr std::array<QStringView, 3> exact{u"zero", u"one", u"two"};
    if (count >= 0 && count < qint64(exact.size()) && category == exact[count])
        return true;

    UErrorCode status = U_ZERO_ERROR;
    if (!m_pluralRules)
        m_pluralRules.reset(uplrules_open(m_localeName.toLatin1(), &status), uplrules_close);
    std::array<char16_t, 16> keyword;
    const int32_t length = uplrules_select(m_pluralRules.get(), double(count), keyword.data(), keyword.size(), &status);
    return U_SUCCESS(status) && category == QStringView(keyword.data(), length);
}

QString MessageCatalogue::compact(qint64 number) const
{
    UErrorCode status = U_ZERO_ERROR;
    if (!m_compactNumbers) {
        m_compactNumbers.reset(unumf_openForSkeletonAndLocale(u"compact-short", -1, m_localeName.toLatin1(), &status),
                               unumf_close);
    }
    const std::unique_ptr<UFormattedNumber, decltype(&unumf_closeResult)> result(unumf_openResult(&status),
                                                                                 unumf_closeResult);
    unumf_formatInt(m_compactNumbers.get(), number, result.get(), &status);
    int32_t length = 0;
    const char16_t *text = ufmtval_getString(unumf_resultAsValue(result.get(), &status), &length, &status);
    return U_SUCCESS(status) ? QString::fromUtf16(text, length) : QString::number(number);
}

bool MessageCatalogue::selects(QStringView choice, QStringView value)
{
    return choice.mid(choice.lastIndexOf(u'.') + 1) == value;
}
