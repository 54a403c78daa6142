#pragma once
#include "main/data/UserManager.h"
#include "main/ui/panels/lobby/DefaultLobbyHudPanelTop.h"
#include "main/ui/panels/lobby/TutorialPickStageMediator.h"

namespace client::ui::panels::lobby {

// Keeps the top bar's tooltip on the player's keys.
class LobbyHudPanelTopMediator : public TutorialPickStageMediator<DefaultLobbyHudPanelTop> {
public:
    LobbyHudPanelTopMediator(DefaultLobbyHudPanelTop& view, const ChestTutorialModel& tutorial,
                             EventDispatcher& eventBus, const UserManager& users)
        : TutorialPickStageMediator(view, tutorial, eventBus), _keys(users.currentPlayer()->keysCollected()) {}

    void initialize() override {
        _keys->signalUpdated().add(this, &LobbyHudPanelTopMediator::keysH);
        keysH();
        TutorialPickStageMediator::initialize();
    }

private:
    void keysH() { _view.updateKeysTooltip(base::number::toInt32(_keys->get())); }

    const std::shared_ptr<ActiveNumber> _keys;
};

}  // namespace client::ui::panels::lobby
