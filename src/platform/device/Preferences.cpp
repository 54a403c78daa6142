#include "platform/device/Preferences.h"

#include "base/Json.h"
#include "platform/files/Folders.h"

namespace platform::device {

using base::Value;

namespace {

files::Path file() {
    return files::Folders::records() / "preferences.json";
}

Value read() {
    const Value stored = base::json::parse(files::read(file()).value_or("")).value_or(Value());
    return stored.isObject() ? stored : Value::object();
}

}  // namespace

std::string Preferences::get(std::string_view name) {
    return read()[name].text();
}

void Preferences::set(std::string_view name, std::string text) {
    Value all = read();
    all.set(name, std::move(text));
    files::write(file(), base::json::write(all));
}

void Preferences::clear(std::string_view name) {
    Value all = read();
    if (!all.has(name)) return;
    all.remove(name);
    files::write(file(), base::json::write(all));
}

}  // namespace platform::device
