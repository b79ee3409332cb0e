/*
 * Checks isEmailAddress against lists of accepted and refused addresses, each of which is also the
 * failure message that identifies it.
 */
#include "shell/base/EmailAddress.h"
#include "support/TestCase.h"

class EmailAddressTest : public QObject
{
    Q_OBJECT

private slots:
    void tellsAnAddressByItsForm()
    {
        for (const char *address : {"vav@example.com", "v.r+tag@mail.example.co.uk", "o'neil_1@x-y.org",
                                    "jörg@straße.de", "\"a b\"@example.com", "me@[192.0.2.1]"})
            QVERIFY2(isEmailAddress(QString::fromUtf8(address)), address);
        // An address of numbers needs its brackets, and surrounding space is not trimmed away.
        for (const char *other :
             {"", "vav", "@example.com", "vav@", "vav@example", "vav@.com", "vav@example..com", ".vav@example.com",
              "vav.@example.com", "v av@example.com", "vav@exa mple.com", "vav@-a.com", "vav@example.com ",
              "a@b@example.com", "vav@192.0.2.1", "vav@example.c", "<vav@example.com>", "\"a\"b\"@example.com"})
            QVERIFY2(!isEmailAddress(QString::fromUtf8(other)), other);
        // One character more than the 64 allowed before the @; the domain is valid, so only the
        // length can be refused.
        QVERIFY(!isEmailAddress(QString(65, u'a') + "@example.com"));
    }
};

TEST_CASE(EmailAddressTest)
#include "EmailAddressTest.moc"
