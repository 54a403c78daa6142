/*
 * Carries the shared voice pack from configuration to speech in three commands that meet in
 * GlobalVoiceOverModel. The first stores the pack's id, the second asks for that pack to be
 * loaded, and the third says a line from it. The order matters: a load asked for before the id is
 * stored would find it empty and do nothing.
 */
#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/voiceover/GlobalVoiceOverModel.h"
#include "main/voiceover/GlobalVoiceOverSoundEvent.h"
#include "main/voiceover/VoiceOver.h"

namespace client::voiceover {

class GlobalVoiceOverProcessBootVarsCommand : public Command {
public:
    GlobalVoiceOverProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, GlobalVoiceOverModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        _model.assetSourceID = _event.setting("globalVoiceOverAssetsID").text(GlobalVoiceOverModel::DEFAULT_ASSETS);
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    GlobalVoiceOverModel& _model;
};

class GlobalVoiceOverPostBootVarsInitPreloadCommand : public Command {
public:
    GlobalVoiceOverPostBootVarsInitPreloadCommand(const GlobalVoiceOverModel& model, EventDispatcher& eventBus)
        : _model(model), _eventBus(eventBus) {}

    void execute() override {
        using genericassets::events::GenericAssetsEvent;
        // An empty id means that no voice is wanted, so nothing is loaded.
        if (_model.assetSourceID.empty()) return;
        _eventBus.dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::LOAD_ASSETS, _model.assetSourceID, true));
    }

private:
    const GlobalVoiceOverModel& _model;
    EventDispatcher& _eventBus;
};

class GlobalVoiceOverPlaySoundCommand : public Command {
public:
    GlobalVoiceOverPlaySoundCommand(const GlobalVoiceOverSoundEvent& event, const GlobalVoiceOverModel& model,
                                    VoiceOver& voice)
        : _event(event), _model(model), _voice(voice) {}

    // Needs no check of its own: say does nothing if the pack is empty, not loaded yet or lacks
    // the file.
    void execute() override { _voice.say(_model.assetSourceID, _event.relativeURL); }

private:
    const GlobalVoiceOverSoundEvent& _event;
    const GlobalVoiceOverModel& _model;
    VoiceOver& _voice;
};

}  // namespace client::voiceover
