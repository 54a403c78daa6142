/*
 * Holds three folders for the whole process, each made absolute by its setter. The application and
 * storage folders are worked out at the first call if nobody has set them, so a setter should run
 * before paths are built from the old value. The getters that return references show later
 * changes; records() returns a copy that doesn't.
 */
#include "platform/files/Folders.h"

#include <cstdlib>
#include <utility>

namespace platform::files {

namespace {

Path installed;
Path chosen;
Path card;

// Addresses are made of these folders, and the program may not stay where it was started.
Path wholePath(Path folder) {
    std::error_code failed;
    // Empty stays empty, because shared() tells by it that there is no such folder.
    const Path whole = folder.empty() ? folder : std::filesystem::absolute(folder, failed).lexically_normal();
    return failed ? folder : whole;
}

Path usual() {
    const char* data = std::getenv("XDG_DATA_HOME");
    if (data && Path(data).is_absolute()) return Path(data) / "velvetqueens";
    const char* home = std::getenv("HOME");
    return Path(home ? home : ".") / ".local/share/velvetqueens";
}

}  // namespace

const Path& Folders::application() {
    if (installed.empty()) {
        std::error_code ignored;
        // The link names the running program: /opt/game/run leads to /opt/game/content.
        installed = std::filesystem::read_symlink("/proc/self/exe", ignored).parent_path() / "content";
    }
    return installed;
}

void Folders::setApplication(Path folder) {
    installed = wholePath(std::move(folder));
}

const Path& Folders::storage() {
    // The first call therefore also creates the folder and sets its permissions.
    if (chosen.empty()) setStorage(usual());
    return chosen;
}

Path Folders::records() {
    return storage() / "records";
}

void Folders::setStorage(Path folder) {
    chosen = wholePath(std::move(folder));
    // Accounts are kept here: nobody else on the device may read them.
    std::error_code ignored;
    if (makeFolder(chosen)) std::filesystem::permissions(chosen, std::filesystem::perms::owner_all, ignored);
}

const Path& Folders::shared() {
    return card;
}

void Folders::setShared(Path folder) {
    card = wholePath(std::move(folder));
}

Path Folders::documents() {
    const char* home = std::getenv("HOME");
    return wholePath(home ? home : ".") / "Documents";
}

}  // namespace platform::files
