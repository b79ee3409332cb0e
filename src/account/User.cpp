#include "User.h"

#include "SignInModel.h"

User User::readItems(MessageReader &reader)
{
    const auto readIfKnown = [&reader] { return readAs<std::optional<QString>>(reader).value_or(QString()); };
    User user;
    user.name = reader.readString();
    user.firstName = readIfKnown();
    const QString lastName = readIfKnown();
    user.email = readIfKnown();
    user.initials = SignInModel::getAccountInitials(user.firstName, lastName);
    return user;
}
