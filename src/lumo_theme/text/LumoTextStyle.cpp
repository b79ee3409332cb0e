#include "LumoTextStyle.h"

namespace {

// What Open Sans lacks, Chinese above all, comes from the first of the others that the system has.
const QStringList &families()
{
    static const QStringList names{QStringLiteral("Open Sans"), QStringLiteral("PingFang SC"),
                                   QStringLiteral("Microsoft YaHei"), QStringLiteral("Noto Sans CJK SC"),
                                   QStringLiteral("Noto Sans SC")};
    return names;
}

} // namespace

LumoTextStyle::LumoTextStyle(int size, qreal lineHeight, qreal letterSpacing, int weight)
    : m_heightRatio(lineHeight / size)
{
    m_font.setFamilies(families());
    m_font.setPixelSize(size);
    m_font.setWeight(QFont::Weight(weight));
    m_font.setLetterSpacing(QFont::AbsoluteSpacing, letterSpacing);
}

LumoTextStyle LumoTextStyle::withSize(int size) const
{
    LumoTextStyle sized = *this;
    sized.m_font.setPixelSize(size);
    return sized;
}
