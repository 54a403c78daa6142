#pragma once
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/models/GenericAssetsModel.h"
#include "main/loading/models/AppStartLoadModel.h"

namespace client::genericassets::commands {

// Loads an asset pack that is not known yet, and tells how that went. Without a pack of the start the game can't go on.
class LoadGenericAssetsCommand : public Command {
public:
    LoadGenericAssetsCommand(const events::GenericAssetsEvent& event, models::GenericAssetsModel& model,
                             loading::models::AppStartLoadModel& startLoads, Context& context,
                             loading::res::IResLoaderFactory& resLoaderFactory, TextureManager& textureManager,
                             app::settings::AppSettings& appSettings, EventDispatcher& eventBus,
                             MusicEngine& musicEngine, SFXEngine& sfxEngine, VoiceOverSoundEngine& voiceOverEngine)
        : _event(event),
          _model(model),
          _startLoads(startLoads),
          _context(context),
          _services{resLoaderFactory, textureManager, appSettings, eventBus, musicEngine, sfxEngine, voiceOverEngine} {}

    void execute() override;

private:
    void loadedH();
    void failedH(const Value& reason);

    const events::GenericAssetsEvent _event;
    models::GenericAssetsModel& _model;
    loading::models::AppStartLoadModel& _startLoads;
    Context& _context;
    const models::GenericAssetsModelVO::Services _services;
};

}  // namespace client::genericassets::commands
