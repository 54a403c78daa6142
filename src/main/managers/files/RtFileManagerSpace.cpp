// Machines in the cache: which are there, and which go when the device runs out of space.
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/common/errorhandling/ErrorManager.h"
#include "main/common/machines/MachinesModel.h"
#include "main/managers/files/RtFileManager.h"
#include "zel/cache/FileCacheEngine.h"
#include "zel/convert/NumberConvert.h"

namespace client::managers::files {

namespace {

// The one that was not played for longest comes first; the one on the screen is not among them.
std::vector<MachinesModel::Playable> dispensableMachines(const MachinesModel& catalogue) {
    auto machines = catalogue.playableMachineThemeDatas();
    // Its files may be in use, so neither pass of makeFreeSpace touches this machine.
    std::erase(machines, catalogue.currentScreenThemeData());
    // Ascending by last use; machines with equal times keep the order of the catalogue.
    std::ranges::stable_sort(machines, {}, &MachineThemeData::getLastUse);
    return machines;
}

std::string withSeparators(auto bytes) {
    return zel::convert::NumberConvert::thousandSeperator(static_cast<double>(bytes));
}

}  // namespace

bool RtFileManager::isMachineLoaded(const PlayableMachineThemeData& themeData) const {
    // Only the package counts: a machine whose textures were cleaned away is still loaded, while
    // an unpacked folder without its package is not.
    return themeData.isPreloadedMachine() || platform::files::exists(getCacheFile(themeData.getMachineUrl()));
}

void RtFileManager::makeFreeSpace(std::uint64_t spaceNeeded) {
    Log::debug(this, "Make free space: ", withSeparators(_cacheEngine->getAllocatedFreeSpaceAvailable()),
               withSeparators(spaceNeeded));
    if (!platform::files::exists(getBaseLocation())) {
        Log::debug(this, "Cache folder was deleted");
        platform::files::makeFolder(getBaseLocation());
    }
    // Without a catalogue no machine can be singled out, so the whole cache goes, unless the
    // interface's textures are loaded. No error is thrown on this way out.
    if (!_machines.isInitialised()) {
        if (!Core::app || !Core::app->guiEmbedTexturesLoaded()) clear();
        return;
    }
    // Unpacked textures go first: they come back without a download.
    const auto machines = dispensableMachines(_machines);
    for (const auto& machine : machines) cleanMachine(*machine, /*extractedOnly=*/true);
    for (const auto& machine : machines) {
        // Tested before each deletion, so no package is lost if the textures alone gave enough
        // room. The signal stays off, as this method is itself the handler of low space.
        if (checkCacheEngineForFreeSpace(spaceNeeded)) return;
        cleanMachine(*machine, /*extractedOnly=*/false);
    }
    // Needed after the loop as well: the last machine's deletion has not been measured yet, and
    // the list may be empty.
    if (!checkCacheEngineForFreeSpace(spaceNeeded)) {
        throw base::Error("Insufficent free space", ErrorManager::ERROR_CRITICAL_LOW_SPACE);
    }
}

void RtFileManager::cleanMachine(const PlayableMachineThemeData& machine, bool extractedOnly) {
    const Path package = getCacheFile(machine.getMachineUrl());
    // Package and folder differ only by the extension: "a.res" unpacks into "a".
    const Path folder = Path(package).replace_extension();
    const bool hasFolder = platform::files::exists(folder);
    const bool hasPackage = platform::files::exists(package);
    if (!hasFolder && !hasPackage) return;
    Log::debug(this, "Clean Extracted: " + machine.getIdName(), "lastUse", machine.getLastUse().count(),
               "extractedOnly", extractedOnly, "folder", hasFolder, "package", hasPackage);
    const auto clean = [this](const std::string& what, const Path& path) {
        Log::debug(this, "clean " + what + " " + platform::files::toUrl(path));
        removeFile(path);
    };
    if (!extractedOnly) {
        // Both flags were read before anything was deleted, and one may be set without the other.
        if (hasFolder) clean("machineFolder", folder);
        if (hasPackage) clean("machineFile", package);
        return;
    }
    // Files without ".tex" in their names stay, and so does the package from which the textures
    // can be unpacked again.
    for (const Path& file : platform::files::listAll(folder)) {
        if (file.filename().string().find(".tex") != std::string::npos) clean("extractedOnly machineFolder", file);
    }
}

}  // namespace client::managers::files
