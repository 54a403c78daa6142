/*
 * Loads the settings from a JSON record and writes the whole tree back when asked. flush() only
 * sets a flag that update() acts on, while commit() and clear() write at once. A failed write sets
 * a retry time, and update() tries again from then on.
 */
#include "zel/data/Cookie.h"

#include "Log.h"
#include "base/Json.h"
#include "platform/files/Folders.h"

namespace zel::data {

namespace files = platform::files;

namespace {

constexpr auto WRITE_RETRY_DELAY = 1s;

}  // namespace

Cookie::Cookie(const std::string& name) : CookieGroup(name, base::Value::object(), *this) {
    const files::Path record = files::Folders::records() / (name + ".json");
    const auto content = files::read(record);
    // The file is there but can't be read. _record stays empty, and save() and sync() then succeed
    // without touching the disk.
    if (!content && files::exists(record)) return;  // not ours to replace
    _record = record;
    if (!content) return;
    const auto tree = base::json::parse(*content);
    if (tree && tree->isObject()) {
        adopt(*tree);
    } else {
        Log::warn(this, "The settings are damaged: " + record.string());
        // If the damaged file can't be moved away, the record is given up, so that no later write
        // replaces it.
        if (!files::setAside(record)) _record.clear();
    }
}

void Cookie::clear() {
    CookieGroup::clear();
    write();
}

void Cookie::update() {
    if (_flushRequested || (_retryTime && platform::Clock::now() >= *_retryTime)) write();
}

void Cookie::commit() {
    _syncRequested = true;
    write();
}

void Cookie::write() {
    _flushRequested = false;
    const bool isSaved = save(getAll());
    // _syncRequested stays set until both steps succeed, so a commit that failed is also synced
    // when update() retries it.
    const bool isSynced = !_syncRequested || sync();  // also the one copy that could be written
    if (isSaved && isSynced) {
        _syncRequested = false;
        _retryTime.reset();
    } else {
        _retryTime = platform::Clock::now() + WRITE_RETRY_DELAY;
    }
}

std::string Cookie::getAll() const {
    return base::json::write(_map);
}

bool Cookie::save(const std::string& tree) {
    return _record.empty() || files::write(_record, tree);
}

bool Cookie::sync() {
    return _record.empty() || files::sync(_record);
}

void Cookie::adopt(const base::Value& tree) {
    for (const auto& [name, value] : tree.members()) _map.set(name, value);
}

}  // namespace zel::data
