/*
 * Asks who a person is and then for proof, in a dialog that the window draws from element lists.
 * show() sends a round and notes it in m_round, by which evaluate() and check() know what the
 * answers belong to. While the person fills in the dialog, evaluateExpr leads to evaluate(), which
 * sends back the state of the code field and the OK button. A "response" leads to check(), which
 * goes on, asks again with a complaint, or ends the conversation and emits passed.
 */
#include "Questions.h"

#include "host/console/Command.h"
#include "host/data/TypedJson.h"

#include <QTimer>

namespace {

const Command ask("ask", "ask a server's questions, in several rounds",
                  [](Questions &questions, const QString &) { questions.ask(); });

enum Kind { Edit = 1, Choice, List, Check, Message };
enum Round { Who = 1, Proof };

const QString code = QStringLiteral("246810");

QVariant edit(const QString &name, const QString &label, bool plainText)
{
    // Elements are positional: kind, name, two empty places, label, and then what the kind needs.
    // Places without a use are filled so that later ones keep their position.
    return values(int(Edit), name, QVariant(), QVariant(), label, plainText, QVariant(), QVariant(), QVariant());
}

QVariant message(const QString &name, const QString &text)
{
    return values(int(Message), name, QVariant(), QVariant(), text);
}

// What a person gave as the answer to one element.
QVariant answerTo(const QString &name, const QVariantList &responses)
{
    // Here an answer has its element's name at 1 and its value at 2. value() yields an invalid
    // QVariant for a list that is too short, so such an answer is passed over.
    for (const QVariant &response : responses) {
        if (response.toList().value(1) == name)
            return response.toList().value(2);
    }
    // An element without an answer reads as an empty string or as false, which the callers count
    // on: the first round has no "hasCode".
    return {};
}

} // namespace

Questions::Questions(FeatureWindow &window)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/interactiveText"))
{
    m_channel.on("evaluateExpr", [this](const QVariant &responses) { evaluate(responses.toList()); });
    m_channel.on("response", [this](const QVariant &response) {
        const QVariantMap given = response.toMap();
        // The window has to hear that it was understood before the next round.
        QTimer::singleShot(0, this, [this, given] {
            if (given[QStringLiteral("ok")].toBool())
                check(given[QStringLiteral("responses")].toList());
            else
                emit givenUp();
        });
    });
}

void Questions::askWho(const QString &complaint)
{
    show(Who, complaint,
         {edit(QStringLiteral("user"), QStringLiteral("Account (try \"demo\")"), true),
          values(int(Choice), QStringLiteral("place"), QVariant(), QVariant(), QStringLiteral("Where are you?"), false,
                 0, QStringLiteral("At work"), QStringLiteral("At home"), QStringLiteral("On the way"))});
}

void Questions::askProof(const QString &complaint)
{
    show(Proof, complaint,
         {edit(QStringLiteral("password"), QStringLiteral("Password (\"rarirev\")"), false),
          values(int(Check), QStringLiteral("hasCode"), QVariant(), QVariant(),
                 QStringLiteral("Confirm with a code as well"), false),
          edit(QStringLiteral("code"), QStringLiteral("Code (\"%1\")").arg(code), true)});
}

void Questions::show(int round, const QString &complaint, QVariantList elements)
{
    // Set before the call, so that whatever the window sends back is judged by the new round.
    m_round = round;
    if (!complaint.isEmpty())
        elements.prepend(message(QStringLiteral("complaint"), complaint));
    m_channel.call(QLatin1StringView("showInteractiveTextWindow"),
                   QVariantMap{{QStringLiteral("round"), round},
                               {QStringLiteral("clearPrevious"), false},
                               {QStringLiteral("elements"), elements}});
}

void Questions::evaluate(const QVariantList &responses)
{
    const auto isGiven = [&responses](const char *name) {
        return !answerTo(QLatin1StringView(name), responses).toString().isEmpty();
    };
    const bool wantsCode = answerTo(QStringLiteral("hasCode"), responses).toBool();
    // A password with the box ticked and no code gives true && (false || false), so the button
    // stays off until a code is there or the box is cleared.
    const bool isEnough = m_round == Who ? isGiven("user") : isGiven("password") && (!wantsCode || isGiven("code"));
    m_channel.call(QLatin1StringView("updateInteractiveTextWindow"),
                   QVariantList{QVariant(values(QStringLiteral("code"), true, wantsCode)),
                                QVariant(values(QStringLiteral("buttonOk"), isEnough, true))});
}

// The account is only kept in the first round and judged together with the password in the second,
// so the person gets to the proof with an unknown account too.
void Questions::check(const QVariantList &responses)
{
    static const QVariantMap known = readData("sessions").toMap();
    if (m_round == Who) {
        m_user = answerTo(QStringLiteral("user"), responses).toString();
        return askProof({});
    }
    // Only the second round is repeated here, as m_user still holds. With the box unticked the
    // code isn't compared at all.
    if (answerTo(QStringLiteral("hasCode"), responses).toBool() && answerTo(QStringLiteral("code"), responses) != code)
        return askProof(QStringLiteral("That isn't the code."));
    // Either mistake leads back to the first round with the same words, and the next answer there
    // replaces m_user.
    if (m_user != known[QStringLiteral("user")].toString()
        || answerTo(QStringLiteral("password"), responses) != known[QStringLiteral("password")])
        return askWho(QStringLiteral("The account or the password is wrong."));
    end();
    emit passed();
}
