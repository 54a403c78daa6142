/*
 * Hands out handles on nested maps and single values. All of them work on the store's own tree, so
 * a change through one shows in the others.
 */
#include "zel/data/CookieGroup.h"

#include <utility>

#include "zel/data/Cookie.h"
#include "zel/data/CookieData.h"

namespace zel::data {

CookieGroup::CookieGroup(std::string name, base::Value map, Cookie& store)
    : _map(std::move(map)), _name(std::move(name)), _store(store) {}

std::shared_ptr<CookieGroup> CookieGroup::getGroup(std::string_view name) {
    // Anything but a map under this name, a number for instance, is replaced by an empty map.
    if (!_map[name].isObject()) _map.set(name, base::Value::object());
    return std::make_shared<CookieGroup>(std::string(name), _map[name], _store);
}

std::shared_ptr<CookieData> CookieGroup::getData(std::string_view name, bool autoFlush) const {
    return std::make_shared<CookieData>(std::string(name), _map, _store, autoFlush);
}

void CookieGroup::clear() {
    _map.clear();
}

void CookieGroup::flush() {
    _store.flush();
}

}  // namespace zel::data
