/*
 * Looks up the pack by the event's id and hands it the sound's relative path; for a pack that is
 * unknown or still loading it only logs.
 */
#pragma once
#include "main/genericassets/events/GenericAssetsSoundItemEvent.h"
#include "main/genericassets/models/GenericAssetsModel.h"

namespace client::genericassets::commands {

// Plays a sound of an asset pack that is loaded.
class GenericAssetsSoundItemPlayCommand : public Command {
public:
    GenericAssetsSoundItemPlayCommand(const events::GenericAssetsSoundItemEvent& event,
                                      models::GenericAssetsModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        const auto pack = _model.getGenericAssetVOByAssetID(_event.assetID);
        // play() uses the pack's sounds without a null check, and they exist only after the
        // download.
        if (!pack || !pack->isLoaded()) return Log::debug(this, "could not play sound");
        pack->play(_event.relativeSoundURL);
    }

private:
    const events::GenericAssetsSoundItemEvent& _event;
    models::GenericAssetsModel& _model;
};

}  // namespace client::genericassets::commands
