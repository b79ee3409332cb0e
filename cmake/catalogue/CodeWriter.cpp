/*
 * Turns a Catalogue into the text of C++ headers: a base class, a class for each language, a
 * function that lists the languages, and a type for QML. Messages without parameters become
 * entries of one long string that are found by number, and those with parameters become virtual
 * functions whose bodies Expression writes. base() and language() have to walk the same sorted
 * keys, since the numbers in the one are positions in the other. The texts should have passed the
 * Catalogue's checks, because the code here relies on matching arguments.
 */
#include "CodeWriter.h"

#include <QTextStream>

#include <algorithm>

using namespace Qt::StringLiterals;

namespace {

const auto head = u"// Made from src/l10n/*.arb by the build: change the texts there.\n#pragma once\n\n"_s;

// As it stands between quotes.
QString escaped(const QString &text)
{
    QString result;
    for (const QChar character : text) {
        if (character == u'\n')
            result += u"\\n";
        else if (character == u'"' || character == u'\\')
            result += u"\\"_s + character;
        else
            result += character;
    }
    return result;
}

QString literal(const QString &text)
{
    return u"QStringLiteral(\"%1\")"_s.arg(escaped(text));
}

// `const QString &shown, qint64 total`
QString declaration(const QList<Parameter> &parameters)
{
    QStringList all;
    for (const Parameter &parameter : parameters)
        all.append((parameter.type == Parameter::Text ? u"const QString &"_s : u"qint64 "_s) + parameter.name);
    return all.join(u", "_s);
}

QString names(const QList<Parameter> &parameters)
{
    QStringList all;
    for (const Parameter &parameter : parameters)
        all.append(parameter.name);
    return all.join(u", "_s);
}

// One message as a C++ expression.
class Expression
{
public:
    // Keeps only a reference, so the parameters must outlive the Expression.
    explicit Expression(const QList<Parameter> &parameters) : m_parameters(parameters) {}

    // "Hello " followed by the argument name becomes QStringLiteral("Hello ") + name. An empty
    // message needs QString(), or the generated return would have no value.
    QString join(const Message &message) const
    {
        QStringList pieces;
        for (const Piece &piece : message)
            pieces.append(std::visit([this](const auto &one) { return write(one); }, piece));
        return pieces.isEmpty() ? u"QString()"_s : pieces.join(u" + "_s);
    }

private:
    QString write(const QString &text) const { return literal(text); }

    QString write(const Argument &argument) const
    {
        // The argument has to be among the parameters, as the result is used without comparing it
        // to end(). Catalogue reports texts for which that isn't so.
        const auto parameter = std::find_if(m_parameters.begin(), m_parameters.end(),
                                            [&](const Parameter &one) { return one.name == argument.name; });
        switch (parameter->type) {
        case Parameter::Text:
            return argument.name;
        case Parameter::Integer:
            return u"QString::number(%1)"_s.arg(argument.name);
        case Parameter::CompactInteger:
            return u"compact(%1)"_s.arg(argument.name);
        }
        return {};
    }

    QString write(const Choice &choice) const
    {
        // The first case that fits is taken, so exact counts stand before the language's categories.
        static const QStringList categories{u"zero"_s, u"one"_s, u"two"_s, u"few"_s, u"many"_s};
        std::vector<Case> cases = choice.cases;
        // Exact counts such as "=0" aren't in the list and get -1, which puts them first; the sort
        // is stable, so they keep their order. "other" gets -1 too, but is taken out below. From
        // one, other and =0 on total comes (total == 0 ? A : isPlural(total, u"one") ? B : C).
        std::stable_sort(cases.begin(), cases.end(), [](const Case &one, const Case &other) {
            return categories.indexOf(one.when) < categories.indexOf(other.when);
        });

        QString expression;
        QString other;
        for (const Case &one : cases) {
            // The chain ends with this case, so a choice must have one. The texts may hold further
            // choices, which join() writes in turn.
            if (one.when == u"other")
                other = join(one.text);
            else
                expression += u"%1 ? %2 : "_s.arg(condition(choice, one.when), join(one.text));
        }
        // The brackets are needed because + binds more tightly than ?: where the choice stands
        // between other pieces.
        return u'(' + expression + other + u')';
    }

    static QString condition(const Choice &choice, const QString &when)
    {
        if (choice.kind == Choice::Select)
            return u"selects(%1, u\"%2\")"_s.arg(choice.argument, when);
        // "=0" on total becomes total == 0.
        if (when.startsWith(u'='))
            return u"%1 == %2"_s.arg(choice.argument, when.mid(1));
        return u"isPlural(%1, u\"%2\")"_s.arg(choice.argument, when);
    }

    const QList<Parameter> &m_parameters;
};

} // namespace

// "de" gives AppLocalizationsDe. The code mustn't be empty.
QString CodeWriter::className(const Language &language)
{
    return u"AppLocalizations"_s + language.code.at(0).toUpper() + language.code.mid(1);
}

QString CodeWriter::base() const
{
    QString code;
    QTextStream out(&code);
    out << head << R"(#include "l10n/MessageCatalogue.h"

// The texts of the interface in one language.
class AppLocalizations : public MessageCatalogue
{
public:
    using MessageCatalogue::MessageCatalogue;

    // In the language of this window.
    static const AppLocalizations &current();

)";
    // Counts only the messages without parameters, just as begins in language() has entries only
    // for them.
    int plain = 0;
    for (auto key = m_catalogue.keys().begin(); key != m_catalogue.keys().end(); ++key) {
        if (key.value().isEmpty())
            out << "    QString " << key.key() << "() const { return plain(" << plain++ << "); }\n";
        else
            out << "    virtual QString " << key.key() << '(' << declaration(key.value()) << ") const = 0;\n";
    }
    out << "};\n";
    return code;
}

QString CodeWriter::language(const Language &language) const
{
    QString code;
    QTextStream out(&code);
    const QString name = className(language);
    out << head << "#include \"l10n/AppLocalizations.h\"\n\n"
        << "class " << name << " final : public AppLocalizations\n{\npublic:\n    " << name
        << "() : AppLocalizations(QStringLiteral(\"" << language.code << "\"), {plainTexts, begins}) {}\n\n";
    QStringList begins;
    QString plain;
    QTextStream texts(&plain);
    qsizetype begin = 0;
    for (auto key = m_catalogue.keys().begin(); key != m_catalogue.keys().end(); ++key) {
        const Message &message = language.messages.value(key.key());
        if (!key.value().isEmpty()) {
            out << "    QString " << key.key() << '(' << declaration(key.value()) << ") const override { return "
                << Expression(key.value()).join(message) << "; }\n";
            continue;
        }
        QString text;
        // Without parameters a message consists of text alone; std::get would throw at any other
        // piece.
        for (const Piece &piece : message)
            text += std::get<QString>(piece);
        // Each text is a literal of its own, which the compiler joins. As the literal ends right
        // after \0, a digit at the start of the next text can't become part of that escape.
        texts << "        u\"" << escaped(text) << "\\0\"\n";
        begins += QString::number(begin);
        // Counted before escaping, since \n is two characters in the source but one in the array.
        // "Back" and "Cancel" begin at 0 and 5, and the end is 12.
        begin += text.size() + 1;
    }
    // The end stands as a last entry in begins, so that every text, the last included, has its
    // length: the next beginning less its own, less one for the \0.
    out << "\nprivate:\n    static constexpr char16_t plainTexts[] =\n"
        << plain << "        u\"\";\n"
        << "    static constexpr quint32 begins[] = {" << begins.join(u", "_s) << ", " << begin << "};\n};\n";
    return code;
}

QString CodeWriter::languages() const
{
    QString includes;
    QString objects;
    QStringList all;
    for (const Language &language : m_catalogue.languages()) {
        const QString type = className(language);
        includes += u"#include \"l10n/%1.h\"\n"_s.arg(type);
        // The language's code serves as the variable's name and so must be a C++ identifier: pt_BR
        // works, pt-BR doesn't.
        objects += u"    static const %1 %2;\n"_s.arg(type, language.code);
        all += u'&' + language.code;
    }
    return head + includes + uR"(
#include <QList>

// The texts in each language of the interface. The first is for everybody who asks for none of them.
inline QList<const AppLocalizations *> allAppLocalizations()
{
)"_s + objects
        + u"    return {%1};\n}\n"_s.arg(all.join(u", "_s));
}

QString CodeWriter::qmlType() const
{
    QString properties;
    QString accessors;
    // Two streams, because the properties stand before "public:" and the accessors after it, while
    // one walk over the keys writes both.
    QTextStream property(&properties);
    QTextStream accessor(&accessors);
    for (auto key = m_catalogue.keys().begin(); key != m_catalogue.keys().end(); ++key) {
        const QString &name = key.key();
        // A property has a NOTIFY signal, by which QML bindings read it again when the language
        // changes. A method with arguments can't have one, so it goes through observed() instead
        // of current().
        if (key.value().isEmpty()) {
            property << "    Q_PROPERTY(QString " << name << " READ " << name << " NOTIFY localeChanged)\n";
            accessor << "    QString " << name << "() const { return AppLocalizations::current()." << name << "(); }\n";
        } else {
            accessor << "    Q_INVOKABLE QString " << name << '(' << declaration(key.value())
                     << ") const { return observed()." << name << '(' << names(key.value()) << "); }\n";
        }
    }

    QString code;
    QTextStream out(&code);
    out << head << R"(#include "l10n/QmlCatalogue.h"

class QmlAppLocalizations : public QmlCatalogue
{
    Q_OBJECT
    QML_NAMED_ELEMENT(AppLocalizations)
    QML_SINGLETON
)" << properties
        << "\npublic:\n"
        << accessors << "};\n";
    return code;
}
