/*
 * Reads and changes one entry of a shared map by its name. With autoFlush, a change also asks the
 * store for a write at the end of the frame.
 */
#include "zel/data/CookieData.h"

#include <utility>

#include "zel/data/Cookie.h"

namespace zel::data {

CookieData::CookieData(std::string name, base::Value map, Cookie& store, bool autoFlush)
    : _name(std::move(name)), _map(std::move(map)), _store(store), _autoFlush(autoFlush) {}

void CookieData::set(base::Value value) {
    _map.set(_name, std::move(value));
    if (_autoFlush) _store.flush();
    // Comes last, so that listeners already read the new value from the store.
    signalChanged.dispatch(*this);
}

base::Value CookieData::getOrDefault(base::Value defaultValue) const {
    return exists() ? get() : defaultValue;
}

void CookieData::setDefault(base::Value value) {
    // A stored null is replaced too, since exists() takes it for absent.
    if (!exists()) set(std::move(value));
}

void CookieData::increment() {
    set(get().toNumber() + 1);
}

void CookieData::clear() {
    _map.remove(_name);
    if (_autoFlush) _store.flush();
}

}  // namespace zel::data
