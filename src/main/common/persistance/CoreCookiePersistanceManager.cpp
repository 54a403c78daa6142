/*
 * Passes reads, writes and clearing by id on to the shared cookie store, where update acts on the
 * whole store and not on one entry.
 */
#include "main/common/persistance/CoreCookiePersistanceManager.h"

#include "main/Core.h"
#include "zel/data/Cookie.h"

namespace client::common::persistance {

Value CoreCookiePersistanceManager::getData(std::string_view id, const Value& defaultValue) {
    const auto entry = Core::cookie->getData(id);
    if (entry->exists()) return entry->get();
    // A default that is itself missing is replaced by a freshly made Value.
    return defaultValue.isMissing() ? Value() : defaultValue;
}

void CoreCookiePersistanceManager::setData(std::string_view id, Value value) {
    Core::cookie->getData(id)->set(std::move(value));
}

void CoreCookiePersistanceManager::update() {
    Core::cookie->update();
}

void CoreCookiePersistanceManager::clear(std::string_view id) {
    Core::cookie->getData(id)->clear();
}

}  // namespace client::common::persistance
