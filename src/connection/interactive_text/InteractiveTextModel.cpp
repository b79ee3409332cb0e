/*
 * Runs the rounds of questions that the host sends. A round is parsed as a whole, replaces the
 * elements of the one before and opens the window; each edit then sends all current answers to the
 * host, whose updates switch elements and the button on or off. Confirming or cancelling answers a
 * round once. m_responded tells whether an answer is still owed, and m_retained gathers the
 * readable lines of earlier rounds, so these have to be taken from the elements before they are
 * replaced.
 */
#include "InteractiveTextModel.h"

#include "connection/DazozevionPromptBloc.h"
#include "connection/refusal/AllowDazozevionErrorBloc.h"
#include "l10n/AppLocalizations.h"
#include "platform/messages/ValueNames.h"

#include <algorithm>
#include <memory>

namespace {

// A bool has no type of its own in a message: each of its two values is one.
bool isBool(const MessageReader &value)
{
    return value.nextType() == ValueType::True || value.nextType() == ValueType::False;
}

MessageError unexpected(const char *expected, const QString &found)
{
    return MessageError(QStringLiteral("Expected %1, but got %2").arg(QLatin1StringView(expected), found));
}

// Takes the reader by value, so that reading the wrong value for the error text doesn't move the
// caller's reader.
void expect(bool isRight, const char *expected, MessageReader found)
{
    if (!isRight)
        throw unexpected(expected, valueTypeName(found.readValue()));
}

} // namespace

// Read as a whole before anything is changed: what was typed into the open round survives a malformed one.
struct InteractiveTextModel::Round
{
    bool clearsRecord = false;
    std::vector<std::unique_ptr<UiElement>> elements;

    static Round read(MessageReader &argument)
    {
        expect(argument.nextType() == ValueType::Map, "a Map parameter", argument);
        // What the three readers see if their key is absent, so that a missing entry meets the
        // same checks as a wrong one. It is static because the view doesn't own the byte.
        static constexpr char null[] = {0};
        MessageReader round{QByteArrayView(null, 1)};
        MessageReader clearPrevious = round;
        MessageReader elements = round;
        // The places are only noted here and read after the loop, so the order of the keys doesn't
        // matter. Of a key that comes twice, the last one counts.
        argument.readMap([&](QByteArrayView key, MessageReader &value) {
            for (const auto &[name, place] :
                 {std::pair("round", &round), {"clearPrevious", &clearPrevious}, {"elements", &elements}}) {
                if (key == name)
                    *place = value;
            }
        });

        const QVariant number = MessageReader(round).readValue();
        const bool isNumber = number.typeId() == QMetaType::Int || number.typeId() == QMetaType::LongLong;
        if (!isNumber || number.toLongLong() < 1)
            throw unexpected("a round of at least 1", valueText(number));
        expect(isBool(clearPrevious), "a bool clearPrevious", clearPrevious);
        expect(elements.nextType() == ValueType::List, "a List of elements", elements);

        Round result;
        // Round 1 clears the record even if clearPrevious is false; round 2 does so only if it is
        // true.
        result.clearsRecord = clearPrevious.readBool() || number.toLongLong() == 1;
        elements.readList([&result](MessageReader &record) {
            expect(record.nextType() == ValueType::List && MessageReader(record).beginList() > 0,
                   "a not empty List element", record);
            // The elements have no parent yet. If a later record throws, the vector deletes those
            // already made.
            result.elements.push_back(std::make_unique<UiElement>(record));
        });
        return result;
    }
};

// Collected for the whole list before update() runs, so a malformed item leaves all elements as
// they were.
struct InteractiveTextModel::Switch
{
    QString name;
    bool enabled;
    bool visible;
};

InteractiveTextModel::InteractiveTextModel(BinaryMessenger &host, const AllowDazozevionErrorBloc &errors,
                                           const DazozevionPromptBloc &prompts)
    : m_errors(errors), m_prompts(prompts), m_channel(host, QStringLiteral("com.ostrane.viewer/interactiveText"))
{
    m_channel.on("showInteractiveTextWindow", [this](MessageReader argument) { show(Round::read(argument)); });
    m_channel.on("updateInteractiveTextWindow", [this](MessageReader argument) {
        expect(argument.nextType() == ValueType::List, "a List parameter", argument);
        QList<Switch> switches;
        argument.readList([&switches](MessageReader &item) {
            // Shorter ones are of no use, and no harm.
            if (item.nextType() != ValueType::List || MessageReader(item).beginList() < 3)
                return;
            // What follows the three known items. In a list of 5 that is 2, and both have to be
            // skipped before end().
            qsizetype left = item.beginList() - 3;
            const QString name = item.readString();
            const bool enabled = item.readBool();
            switches.append({name, enabled, item.readBool()});
            while (left-- > 0)
                item.skip();
            item.end();
        });
        update(switches);
    });
    m_channel.on("endInteractiveTextConversation", [this] { end(); });

    connect(&prompts, &DazozevionPromptBloc::stateChanged, this, &InteractiveTextModel::isShownChanged);
    // Cancelling sends an answer only if one is still owed, and closes the window either way. The
    // signal is needed as well, since isShown() depends on the error state even when isOpen
    // doesn't change.
    connect(&errors, &AllowDazozevionErrorBloc::stateChanged, this, [this] {
        // There will be no connection to answer for.
        if (m_errors.state() != AllowDazozevionErrorState::NoError)
            cancel();
        emit isShownChanged();
    });
}

// Computed from three sources, so a change of any of them has to emit isShownChanged: setOpen()
// does it for the first, the constructor's connections for the other two.
bool InteractiveTextModel::isShown() const
{
    return m_isOpen && m_prompts.state() == DazozevionPromptBloc::NoPrompt
        && m_errors.state() == AllowDazozevionErrorState::NoError;
}

QVariantList InteractiveTextModel::elements() const
{
    QVariantList elements;
    for (UiElement *element : m_elements)
        elements.append(QVariant::fromValue(element));
    return elements;
}

int InteractiveTextModel::firstToFill() const
{
    // With a message at 0, a disabled Edit at 1 and an enabled, visible one at 2, the result is 2.
    const auto first = std::find_if(m_elements.begin(), m_elements.end(), [](const UiElement *element) {
        return element->kind() == UiElement::Edit && element->isVisible() && element->isEnabled();
    });
    return first == m_elements.end() ? -1 : int(first - m_elements.begin());
}

void InteractiveTextModel::show(Round round)
{
    // One that nobody has answered is only recorded.
    if (!m_responded)
        retain();
    if (round.clearsRecord)
        m_retained.clear();
    // Has to be false before evaluate() below, which does nothing for an answered round.
    m_responded = false;
    // The button waits for an update from the host that names it.
    m_okEnabled = false;
    QList<UiElement *> elements;
    for (std::unique_ptr<UiElement> &element : round.elements) {
        // The model takes over the ownership from the unique_ptr, which lets go two lines further
        // down.
        element->setParent(this);
        connect(element.get(), &UiElement::edited, this, &InteractiveTextModel::evaluate);
        elements.append(element.release());
    }
    // Its roundChanged also announces the change of m_retained, so the record has to be final by
    // now.
    replaceElements(elements);
    setOpen(true);
    evaluate();
}

void InteractiveTextModel::update(const QList<Switch> &switches)
{
    for (const Switch &next : switches) {
        // Names that no element has are passed over, and of several elements with one name only
        // the first is switched.
        const auto element = std::find_if(m_elements.begin(), m_elements.end(),
                                          [&next](const UiElement *known) { return known->name() == next.name; });
        if (element != m_elements.end())
            (*element)->setSwitches(next.enabled, next.visible);
        // The button's switch comes in the same list as those of the elements, but is kept in the
        // model.
        if (next.name == u"buttonOk")
            m_okEnabled = next.enabled;
    }
}

void InteractiveTextModel::end()
{
    // A window that is still open is left to its reader.
    m_responded = true;
    // Cleared before the elements are replaced, whose signal covers both.
    m_retained.clear();
    replaceElements({});
}

void InteractiveTextModel::confirm()
{
    if (m_okEnabled)
        answer(true);
}

void InteractiveTextModel::answer(bool ok)
{
    if (!m_responded) {
        // Set before anything is sent, so that a second confirm or cancel only closes the window.
        m_responded = true;
        // The answers have to be collected before retain(), which wipes the typed texts. A
        // cancelled round sends an empty list.
        const QVariantMap response{{QStringLiteral("ok"), ok},
                                   {QStringLiteral("responses"), ok ? responses() : QVariantList()}};
        const AppLocalizations &texts = AppLocalizations::current();
        m_channel.order(QLatin1StringView("response"), response, ok ? texts.btn_sign_in() : texts.btn_cancel(), this,
                        [](const MethodReply &reply) {
                            // A failure is only logged: the round stays answered and the window
                            // closed.
                            if (!reply.isSuccess())
                                qWarning("Error sending interactive text response: %s",
                                         qPrintable(reply.errorMessage()));
                        });
        retain();
    }
    setOpen(false);
}

// Called once for a new round and again after each edit. The reply is checked only for failure;
// the new switches come through updateInteractiveTextWindow.
void InteractiveTextModel::evaluate()
{
    if (m_responded)
        return;
    m_channel.call(QLatin1StringView("evaluateExpr"), responses(), this, [](const MethodReply &reply) {
        if (!reply.isSuccess())
            qWarning("Error evaluating interactive text expressions: %s", qPrintable(reply.errorMessage()));
    });
}

// The window goes on showing the round while it closes.
void InteractiveTextModel::retain()
{
    for (UiElement *element : std::as_const(m_elements)) {
        if (element->isVisible())
            m_retained += element->record();
        // Hidden elements leave no lines, but their text is wiped too.
        element->forget();
    }
}

void InteractiveTextModel::replaceElements(const QList<UiElement *> &elements)
{
    // Exchanged before the signal, so that whoever reads elements() in response gets the new ones.
    // The old ones live until control is back in the event loop, as they may still be in use.
    const QList<UiElement *> old = std::exchange(m_elements, elements);
    emit roundChanged();
    for (UiElement *element : old)
        element->deleteLater();
}

void InteractiveTextModel::setOpen(bool open)
{
    if (m_isOpen == open)
        return;
    m_isOpen = open;
    emit isOpenChanged();
    emit isShownChanged();
}

QVariantList InteractiveTextModel::responses() const
{
    QVariantList all;
    for (const UiElement *element : m_elements) {
        const QVariantList response = element->response();
        // Wrapped in a QVariant, since appending a bare list would join its items to the outer
        // one: two Edit answers of three values each have to give 2 entries, not 6.
        if (!response.isEmpty())
            all.append(QVariant(response));
    }
    return all;
}
