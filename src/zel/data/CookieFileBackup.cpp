#include "zel/data/CookieFileBackup.h"

#include <utility>

#include "Log.h"
#include "base/Json.h"

namespace zel::data {

namespace files = platform::files;

namespace {

constexpr char SCRAMBLE = 0x5B;  // files that are out there were written with it

std::string scrambled(std::string bytes) {
    for (char& byte : bytes) byte ^= SCRAMBLE;
    return bytes;
}

}  // namespace

CookieFileBackup::CookieFileBackup(const std::string& name, const Path& folder)
    : Cookie(name), _backup(folder / (name + ".edat")) {
    if (isEmpty()) restore(folder / (name + ".dat"));
}

std::optional<platform::files::Path> CookieFileBackup::getCookieFile(const std::string& name, const Path& folder) {
    for (const char* extension : {".edat", ".dat"}) {
        const Path file = folder / (name + extension);
        if (files::exists(file)) return file;
    }
    return std::nullopt;
}

bool CookieFileBackup::save(const std::string& tree) {
    const bool isRecorded = Cookie::save(tree);
    return files::write(_backup, scrambled(tree)) && isRecorded;
}

void CookieFileBackup::restore(const Path& older) {
    const auto backup = files::read(_backup);
    const auto old = files::read(older);
    auto tree = backup ? base::json::parse(scrambled(*backup)) : std::nullopt;
    if (!tree && old) tree = base::json::parse(*old);
    if (tree) {
        Log::info(this, "The settings come from their copy");
        adopt(*tree);
    } else if (backup) {
        Log::warn(this, "The settings' copy is damaged: " + _backup.string());
    }

    // The older file may be the only copy until both others stand.
    const bool isSafe = isEmpty() || save(getAll());
    if (old && isSafe) files::remove(older);
}

}  // namespace zel::data
