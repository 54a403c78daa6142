/*
 * Keeps all texts as one JSON object, read from disk at each call and written whole at each
 * change; nothing stays in memory in between.
 */
#include "platform/device/Preferences.h"

#include <array>

#include "base/Json.h"
#include "platform/files/Folders.h"

namespace platform::device {

using base::Value;

namespace {

// The second one outlasts a loss of the settings' folder.
std::array<files::Path, 2> copies() {
    return {files::Folders::records() / "preferences.json", files::Folders::storage() / "preferences.copy.json"};
}

Value read() {
    // The first file that parses to an object wins. The second is read only if the first is
    // missing or damaged, and the next write renews both.
    for (const files::Path& file : copies()) {
        const auto content = files::read(file);
        if (!content) continue;
        const auto stored = base::json::parse(*content);
        if (stored && stored->isObject()) return *stored;
        files::setAside(file);
    }
    return Value::object();
}

bool write(const Value& all) {
    const std::string text = base::json::write(all);
    int written = 0;
    // Both files are tried whatever becomes of the first, and one that is written and synced is
    // enough.
    for (const files::Path& file : copies()) written += files::write(file, text) && files::sync(file);
    return written > 0;
}

}  // namespace

std::string Preferences::get(std::string_view name) {
    return read()[name].text();
}

bool Preferences::set(std::string_view name, std::string text) {
    Value all = read();
    all.set(name, std::move(text));
    return write(all);
}

void Preferences::clear(std::string_view name) {
    Value all = read();
    // An unknown name costs no write.
    if (!all.has(name)) return;
    all.remove(name);
    write(all);
}

}  // namespace platform::device
