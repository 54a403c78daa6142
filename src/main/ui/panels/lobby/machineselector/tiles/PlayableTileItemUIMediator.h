/*
 * Holds what one tile on a page needs to answer taps and show its lock. The tile and its theme
 * data are reached through the view, and the rest are references to models shared with other parts
 * of the lobby. Nothing about the lock is stored here, so a mediator made anew on a page turn
 * picks up the present state in initialize().
 */
#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/data/UserManager.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorModel.h"
#include "main/ui/panels/lobby/machineselector/tiles/BasePlayableTileItem.h"
#include "main/unlocking/MachineUnlockingEvent.h"
#include "main/unlocking/UnlockingMachineKeysModel.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// Decides what a tap on a tile does, and keeps its lock in step with the keys. Every turn of a page makes it anew.
class PlayableTileItemUIMediator : public Mediator {
public:
    // Only binds references, so the tile and the models must outlive the mediator; listening
    // starts in initialize().
    PlayableTileItemUIMediator(PlayableTileItemUI& view, EventDispatcher& eventBus,
                               const unlocking::UnlockingMachineKeysModel& keysModel, const UserManager& users,
                               MachineSelectorModel& selector, const ChestTutorialModel& tutorial)
        : _tile(view.base),
          _machine(*view.base.getThemeData()),
          _eventBus(eventBus),
          _keysModel(keysModel),
          _users(users),
          _selector(selector),
          _tutorial(tutorial) {}

    void initialize() override;

private:
    void attemptClickH();
    void tryKeys();
    void askForUpdate();
    void requirementH(const unlocking::MachineUnlockingEvent& event);
    void updateSheen();
    // Asked of the model at each use, so it is right again as soon as a key has been spent.
    int requirement() const { return _keysModel.requirementOf(_machine.getId()); }
    int keys() const;

    BasePlayableTileItem& _tile;
    const PlayableMachineThemeData& _machine;
    EventDispatcher& _eventBus;
    const unlocking::UnlockingMachineKeysModel& _keysModel;
    const UserManager& _users;
    MachineSelectorModel& _selector;
    const ChestTutorialModel& _tutorial;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
