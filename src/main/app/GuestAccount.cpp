/*
 * Copies the local account's fields to a second cookie group and back; the way back also empties
 * that group, so an account is taken back once.
 */
#include "main/app/GuestAccount.h"

#include "main/Core.h"
#include "zel/data/Cookie.h"

namespace client::app {

namespace {

// Fields that only the target has stay as they are.
void copy(const CookieGroup& from, CookieGroup& to) {
    const Value account = from.getRawData().copy();
    for (const auto& [name, value] : account.members()) to.getData(name)->set(value);
}

std::shared_ptr<CookieGroup> kept() {
    return Core::cookie->getGroup("guestAccount");
}

}  // namespace

void GuestAccount::keep() {
    copy(*Core::localCookie, *kept());
}

void GuestAccount::takeBack() {
    // The kept account would otherwise overwrite the one in use.
    if (!Core::localCookie->isEmpty()) return;
    copy(*kept(), *Core::localCookie);
    kept()->clear();
}

}  // namespace client::app
