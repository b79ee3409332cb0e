/*
 * Builds the fixed list of events that testers can show in place of the host's, with nothing
 * checked yet. A local helper turns plain literals into entries, and the list below calls it once
 * per case. The service takes the list once, in its constructor, and from then on finds rows by
 * position and events by id, so the order here is the order of the rows and each id has to be
 * unique.
 */
#include "TestFeaturesNotificationService.h"

// Each is made to stretch one thing about how notifications are shown.
QList<TestFeaturesNotificationService::Entry> TestFeaturesNotificationService::testFeaturesNotificationCatalogue()
{
    // Id, title and description are required, while solution, button label and resolve type may be
    // left off. They go by position, so a case with a label but no solution passes nullptr in
    // between, as "Error-CustomResolveLabel" does, and one with another resolve type has to give
    // both before it, as "Error-ViaPortal" does.
    const auto entry = [](const char *id, NotificationSeverity::Value severity, NotificationRecovery::Value recovery,
                          const char *title, const char *desc, const char *solution = nullptr,
                          const char *resolveBtnLabel = nullptr,
                          NotificationData::ResolveType type = NotificationData::Native) {
        // Null and empty stay apart: nullptr becomes no value, while "" becomes a value that holds
        // an empty string. So "Warn-EmptyDescription" has a solution that is present but empty,
        // and "Info-NoRecovery" has none at all. Some literals go beyond ASCII, such as the dashes
        // in "Warn-WithSolution", hence fromUtf8().
        const auto text = [](const char *utf8) { return utf8 ? std::optional(QString::fromUtf8(utf8)) : std::nullopt; };
        // Id, title and description are dereferenced without a test, so nullptr must not be passed
        // for them; an empty text is fine. The values are matched by position and have to follow
        // the order that NotificationData expects. The trailing {} is the set of targets: it is
        // empty, so no entry is published until a tester checks it.
        return Entry{{QStringLiteral("debug"), *text(id), *text(title), *text(desc), severity, recovery, type,
                      text(solution), text(resolveBtnLabel)},
                     {}};
    };
    // The prefix of an id is only for the reader: the severity comes from the second argument, and
    // the two have to be kept in step by hand. The two Info entries can go to the bell stream, but
    // ServerStatusBloc filters Info out, so checking them for the server status adds nothing to
    // its lists. The cases cover the recoveries None, Code, Online and Update, the same ones that
    // data() in the service has texts for.
    return {
        entry("Error-ReallyLongTitle", NotificationSeverity::Error, NotificationRecovery::Code,
              "Error with a very long title, made of ordinary words with plenty of spaces so the header has somewhere "
              "to wrap or truncate it",
              "Tests how the item handles text longer than the space available: the title should wrap or ellipsize and "
              "the description should be clipped at the line limit, without either one overflowing the row or pushing "
              "the resolve button out of view. Both strings here are deliberately far longer than any real event so "
              "the limits are easy to see."),
        entry("Info-NoRecovery", NotificationSeverity::Info, NotificationRecovery::None, "Info event with no recovery",
              "Tests an informational event the user cannot act on: it should use the info icon and colour, and show "
              "no resolve button at all, because its recovery is none."),
        entry("Info-WithSolution", NotificationSeverity::Info, NotificationRecovery::Code,
              "Info event with a solution and a code recovery",
              "Tests that an info event still offers a resolve action.",
              "Tests the solution block: this text should appear below the description, and the button should carry "
              "the generic code-recovery label with a spinner beside it while the event resolves."),
        entry("Warn-WithSolution", NotificationSeverity::Warn, NotificationRecovery::Code,
              "Warning event with a solution and a code recovery",
              "Tests the warning severity styling — icon, colour and the status indicator it drives — next to a "
              "solution and a resolve button.",
              "Tests that a warning renders its solution the same way an info or error event does."),
        entry("Warn-UpdateRecovery", NotificationSeverity::Warn, NotificationRecovery::Update,
              "Warning event with an update recovery",
              "Tests the update recovery: the button should use the generic update label rather than the resolve one, "
              "and no resolving spinner should appear, because only code recoveries resolve in place."),
        entry("Error-OnlineRecovery", NotificationSeverity::Error, NotificationRecovery::Online,
              "Error event with an online recovery",
              "Tests the online recovery: the button should use the generic go online label, again with no resolving "
              "spinner.",
              "Tests error styling and a solution block together."),
        entry(
            "Error-CustomResolveLabel", NotificationSeverity::Error, NotificationRecovery::Code,
            "Error event with a custom resolve label",
            "Tests that a call to action carried by the event wins over the generic label its recovery would otherwise "
            "supply: the button below should read \"Custom call to action\", not the code-recovery default.",
            nullptr, "Custom call to action"),
        entry("Error-ViaPortal", NotificationSeverity::Error, NotificationRecovery::Code,
              "Error event resolved through the portal",
              "Tests the portal resolve type: pressing the button should send the user to the web portal instead of "
              "resolving natively, so the event stays raised here until the portal round trip completes.",
              "Tests that a portal event still renders its solution.", "Open the portal", NotificationData::Portal),
        entry("Warn-EmptyDescription", NotificationSeverity::Warn, NotificationRecovery::Code,
              "Warning event with an empty description and solution — tests that the item collapses the missing text "
              "instead of leaving blank gaps",
              "", ""),
        entry("Error-UnbreakableTitle", NotificationSeverity::Error, NotificationRecovery::None,
              "ErrorTitleThatIsOneSingleWordWithNoSpacesAnywhereSoTheHeaderCannotWrapItAndHasToTruncateItInstead",
              "Tests a title with no break opportunities: it should be ellipsized rather than overflow the header or "
              "force the row wider than the surface it sits on."),
        entry("Warn-LongResolveLabel", NotificationSeverity::Warn, NotificationRecovery::Code,
              "Warning event with an over-long resolve label",
              "Tests that an unusually long call to action is truncated or wrapped by the button itself, rather than "
              "stretching the row or pushing the title and description out of bounds.",
              nullptr, "Resolve this event now and then check the status page again afterwards"),
        entry("Error-LongSolution", NotificationSeverity::Error, NotificationRecovery::Online,
              "Error event with a multi-line solution",
              "Tests a solution much longer than the description, so the item has to grow for the solution rather than "
              "for the description.",
              "Tests that explicit line breaks are preserved and numbered steps stay on their own lines:\n1. Check "
              "that the service is running.\n2. Check that the firewall permits inbound connections on the listening "
              "port.\n3. If the problem persists, collect a diagnostics bundle and send it to your administrator."),
    };
}
