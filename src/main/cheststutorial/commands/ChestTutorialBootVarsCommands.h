/*
 * Settles from the boot settings whether the tutorial is on and which voice it has, then asks for
 * that voice to be loaded. The two commands meet in assetSourceID of the shared model: the first
 * sets or empties it, the second loads only if it isn't empty. The first therefore has to run
 * before the second.
 */
#pragma once
#include "main/cheststutorial/enums/ChestTutorialUnStagedLocalHintsEnum.h"
#include "main/cheststutorial/models/HintsCookie.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/genericassets/events/GenericAssetsEvent.h"

namespace client::cheststutorial::commands {

using genericassets::events::GenericAssetsEvent;

// Whether the player may learn, and with whose voice. Nobody speaks to him who has learned it all.
class ChestTutorialProcessBootVarsCommand : public Command {
public:
    ChestTutorialProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, ChestTutorialModel& tutorial,
                                        zel::data::IPersistanceManager& store, EventDispatcher& eventBus)
        : _event(event), _tutorial(tutorial), _store(store), _eventBus(eventBus) {}

    void execute() override {
        // Has to come first, because hasSeen is asked below about the hints that are loaded here.
        models::HintsCookie::load(_tutorial, _store);
        const Value& enabled = _event.setting("tutorialEnabled");
        // A missing setting counts as on. Only one that is there and reads as false turns the
        // tutorial off.
        _tutorial.enabled = enabled.isMissing() || enabled.toBool();
        _tutorial.assetSourceID = _event.setting("tutorialVoiceAssetsId").text(_tutorial.assetSourceID);
        const bool hasSeenAll =
            std::ranges::all_of(ChestTutorialUnStagedLocalHintsEnum::LIST,
                                [this](const auto* hint) { return _tutorial.hasSeen(hint->nameID); });
        // The voice is kept while anything is left to say: one unseen hint is enough, and so is a
        // quest that isn't completed.
        if (_tutorial.assetSourceID.empty() || !hasSeenAll || !_event.setting("tutorialQuestCompleted").toBool()) {
            return;
        }
        Log::debug(this, "prevent tutorialVoiceAssetsId from being loaded or played");
        // The exchange hands the old id to the event and empties the model in one step. The empty
        // id is also what keeps the later commands from loading or playing a line.
        _eventBus.dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::UNLOAD_LINGERING_ASSETS,
                                                   std::exchange(_tutorial.assetSourceID, {})));
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    ChestTutorialModel& _tutorial;
    zel::data::IPersistanceManager& _store;
    EventDispatcher& _eventBus;
};

class ChestTutorialPostBootVarsInitPreloadCommand : public Command {
public:
    ChestTutorialPostBootVarsInitPreloadCommand(const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _tutorial(tutorial), _eventBus(eventBus) {}

    void execute() override {
        if (_tutorial.assetSourceID.empty()) return;
        _eventBus.dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::LOAD_ASSETS, _tutorial.assetSourceID, true));
    }

private:
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::cheststutorial::commands
