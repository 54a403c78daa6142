/*
 * Reads KEY=VALUE lines into an object of strings. A missing or unreadable file gives an empty
 * object; only the failed read is logged as an error.
 */
#include "main/app/settings/AdminConfiguration.h"

#include "main/app/settings/ProductSettings.h"

namespace client::app::settings {

namespace files = platform::files;

Value readAdminConfiguration(const files::Path& file) {
    Value configuration = Value::object();
    const bool exists = files::exists(file);
    Log::debug(typeid(ProductSettings), "Config file", "path", file.string(), "exists", exists);
    if (!exists) return configuration;
    const std::optional<std::string> text = files::read(file);
    if (!text) {
        Log::error(typeid(ProductSettings), "Error in config file!");
        return configuration;
    }
    for (std::size_t begin = 0; begin < text->size();) {
        // After the last newline find() gives npos, which min() turns into the end of the text, so
        // an unfinished last line counts too.
        const std::size_t end = std::min(text->find('\n', begin), text->size());
        const std::string line = text->substr(begin, end - begin);
        begin = end + 1;
        const std::size_t equals = line.find('=');
        const std::string key = line.substr(0, equals);
        // An empty line, or one that begins with '=', has no key.
        if (key.empty()) continue;
        // Only the first '=' divides the line: "a=b=c" gives the key a and the value "b=c".
        std::string value = equals == std::string::npos ? line : line.substr(equals + 1);
        if (value.ends_with('\r')) value.pop_back();
        configuration.set(key, value);
    }
    return configuration;
}

}  // namespace client::app::settings
