/*
 * Keeps a scrambled copy of the settings beside the record of the base class. The base constructor
 * loads the record first; if that leaves the tree empty, restore() fills it from the copy or the
 * older file and writes both places again. Otherwise the copy is only read, for secondCopy(). From
 * then on save() and sync() serve both files.
 */
#include "zel/data/CookieFileBackup.h"

#include <utility>

#include "Log.h"
#include "base/Json.h"

namespace zel::data {

namespace files = platform::files;

namespace {

constexpr char SCRAMBLE = 0x5B;  // files that are out there were written with it

std::string scrambled(std::string bytes) {
    // XOR undoes itself, so this serves reading and writing alike: 0x41 becomes 0x1A, and 0x1A
    // becomes 0x41 again.
    for (char& byte : bytes) byte ^= SCRAMBLE;
    return bytes;
}

std::optional<base::Value> readCopy(const files::Path& file, bool isScrambled) {
    // A missing file is no damage: it gives nothing, without a warning or setting aside.
    if (!files::exists(file) || files::isFolder(file)) return std::nullopt;
    const std::string bytes = files::read(file).value_or("");
    auto tree = base::json::parse(isScrambled ? scrambled(bytes) : bytes);
    if (tree && tree->isObject()) return tree;
    Log::warn(typeid(CookieFileBackup), "The settings' copy is damaged: " + file.string());
    files::setAside(file);
    return std::nullopt;
}

}  // namespace

CookieFileBackup::CookieFileBackup(const std::string& name, const Path& folder)
    : Cookie(name), _backup(folder / (name + ".edat")) {
    if (isEmpty()) {
        restore(folder / (name + ".dat"));
    } else {
        _secondCopy = readCopy(_backup, true).value_or(base::Value());
    }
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
    // The copy is written even if the record failed, but success needs both, so that the store
    // retries.
    return files::write(_backup, scrambled(tree)) && isRecorded;
}

bool CookieFileBackup::sync() {
    const bool isRecordSynced = Cookie::sync();
    return files::sync(_backup) && isRecordSynced;
}

void CookieFileBackup::restore(const Path& older) {
    const auto backup = readCopy(_backup, true);
    const auto old = readCopy(older, false);
    if (backup || old) {
        Log::info(this, "The settings come from their copy");
        // The scrambled copy wins over the older file; the two are not merged.
        adopt(backup ? *backup : *old);
    }

    // The older file may be the only copy until both others stand.
    const bool isSafe = isEmpty() || (save(getAll()) && sync());
    if (old && isSafe) files::remove(older);
}

}  // namespace zel::data
