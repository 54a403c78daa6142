#include "zel/data/Cookie.h"

#include "Log.h"
#include "base/Json.h"
#include "platform/files/Folders.h"

namespace zel::data {

namespace files = platform::files;

Cookie::Cookie(const std::string& name) : CookieGroup(name, base::Value::object(), *this) {
    const files::Path record = files::Folders::records() / (name + ".json");
    const auto content = files::read(record);
    if (!content && files::exists(record)) return;  // not ours to replace
    _record = record;
    if (!content) return;
    const auto tree = base::json::parse(*content);
    if (tree) {
        adopt(*tree);
    } else {
        Log::warn(this, "The settings are damaged: " + record.string());
    }
}

void Cookie::clear() {
    CookieGroup::clear();
    save(getAll());
}

void Cookie::update() {
    if (!_flushRequested) return;
    _flushRequested = false;
    save(getAll());
}

std::string Cookie::getAll() const {
    return base::json::write(_map);
}

bool Cookie::save(const std::string& tree) {
    return _record.empty() || files::write(_record, tree);
}

void Cookie::adopt(const base::Value& tree) {
    for (const auto& [name, value] : tree.members()) _map.set(name, value);
}

}  // namespace zel::data
