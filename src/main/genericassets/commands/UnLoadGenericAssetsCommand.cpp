/*
 * Removes a loaded pack through the model, which announces and destroys it. For an id that the
 * model doesn't know, it deletes the folder and the .res file under the pack's device name.
 */
#include "main/genericassets/commands/UnLoadGenericAssetsCommand.h"

#include "main/genericassets/helpers/GenericAssetsName.h"
#include "main/managers/files/IFileManager.h"

namespace client::genericassets::commands {

void UnLoadGenericAssetsCommand::execute() {
    if (const auto pack = _model.getGenericAssetVOByAssetID(_assetID)) {
        if (pack->isLoaded()) return _model.remove(_assetID);
        return Log::debug(this, "cannot unload loading asset : " + _assetID);
    }
    Log::debug(this, "ASSETS ALREADY UN LOADED ID:" + _assetID);
    const std::optional<std::string> name = helpers::genericAssetsName(_assetID);
    // An id that is no plain word has no name, so nothing is deleted for it.
    if (!name) return;
    removeUnlinked(_fileManager.getBaseLocation() / *name, "REMOVING UNLINKED ASSETS FOLDER");
    removeUnlinked(_fileManager.getBaseLocation() / (*name + ".res"), "REMOVING UNLINKED ASSETS RES FILE");
}

void UnLoadGenericAssetsCommand::removeUnlinked(const platform::files::Path& path, const char* what) const {
    if (!platform::files::exists(path)) return;
    Log::debug(this, what);
    // If the folder can't be deleted, this ends the command before the .res file is tried.
    if (!platform::files::remove(path)) throw base::Error("Not deleted: " + path.string(), base::Error::FILE_ACCESS);
}

}  // namespace client::genericassets::commands
