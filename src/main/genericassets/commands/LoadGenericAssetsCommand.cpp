/*
 * Registers a new pack, starts its download and stays detained in the context until the promise
 * ends in loadedH or failedH. Both release the command and dispatch the outcome.
 */
#include "main/genericassets/commands/LoadGenericAssetsCommand.h"

#include "rigwork/Context.h"

namespace client::genericassets::commands {

using events::GenericAssetsEvent;

void LoadGenericAssetsCommand::execute() {
    if (_model.getGenericAssetVOByAssetID(_event.assetID)) return Log::debug(this, "ASSETS ALREADY LOADING");
    const auto pack = create<models::GenericAssetsModelVO>(_event.assetID, _services);
    // Added before the download starts, so that a second request for the same id stops at the
    // check above.
    _model.add(pack);
    Log::debug(this, "loading assets : " + _event.assetID);
    if (_event.loadOnStartup) _startLoads.addProgressLoaderItem(pack);
    _context.detain(*this);
    pack->load().then(this, &LoadGenericAssetsCommand::loadedH).otherwise(this, &LoadGenericAssetsCommand::failedH);
}

void LoadGenericAssetsCommand::loadedH() {
    // Members are still used after release(), so the hold has to span the whole handler.
    const Hold hold(*this);
    _context.release(*this);
    Log::debug(this, "assets loaded : " + _event.assetID);
    _services.eventBus.dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::ASSETS_LOADED, _event.assetID));
}

void LoadGenericAssetsCommand::failedH(const Value& reason) {
    const Hold hold(*this);
    _context.release(*this);
    // Listeners hear ASSETS_UNLOADED from remove() before the failure event below.
    _model.remove(_event.assetID);
    Log::debug(this, "assets load fail: " + _event.assetID, "reason", reason);
    _services.eventBus.dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::ASSETS_LOAD_FAILED, _event.assetID));
    if (_event.loadOnStartup) throw base::Error("Required generic startup assets could not be loaded");
}

}  // namespace client::genericassets::commands
