/*
 * Keeps two time limits in the store and passes the HTTP one to the server connection and the HTTP
 * client. open() must come before store(), since it sets the entries that store() writes to.
 */
#include "main/app/settings/Timeouts.h"

#include "main/Core.h"
#include "main/net/ServerManager.h"
#include "zel/data/Cookie.h"

namespace client::app::settings {

namespace {

constexpr int DEFAULT_TIMEOUT = 60;  // seconds
constexpr double SHORTEST_TIMEOUT = 1;
constexpr double LONGEST_TIMEOUT = 3600;

bool isSensible(const Value& seconds) {
    // Both ends are allowed. NaN fails the comparisons and is refused as well.
    return seconds.number() >= SHORTEST_TIMEOUT && seconds.number() <= LONGEST_TIMEOUT;
}

std::shared_ptr<CookieData> openTimeout(const char* name) {
    auto entry = Core::cookie->getData(name);
    // Repairs what is stored: 0 or 7200 becomes 60.
    if (!isSensible(entry->get())) entry->set(DEFAULT_TIMEOUT);
    return entry;
}

void storeTimeout(CookieData& entry, const Value& seconds) {
    if (isSensible(seconds)) entry.set(seconds.number());
}

void applyHttpTimeout() {
    const Seconds timeout(base::number::toInt32(Core::httpTimeoutCookie->get().number()));
    Core::server->setDefaultTimeout(timeout);
    Core::http->setDefaultTimeout(timeout);
}

}  // namespace

void Timeouts::open() {
    Core::fvTimeoutCookie = openTimeout("fvTimeout");
    Core::httpTimeoutCookie = openTimeout("httpTimeout");
    // Only the HTTP limit is pushed out; the other is left in Core for its readers.
    applyHttpTimeout();
}

void Timeouts::store(const Value& bootVars) {
    storeTimeout(*Core::fvTimeoutCookie, bootVars["bootvarstimeout"]);
    storeTimeout(*Core::httpTimeoutCookie, bootVars["httptimeout"]);
    // Applied at once, so that a new limit counts for this session and not just the next.
    applyHttpTimeout();
}

}  // namespace client::app::settings
