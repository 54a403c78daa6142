#pragma once
#include "main/ui/panels/lobby/DefaultLobbyHudPanelTop.h"
#include "main/ui/panels/lobby/TutorialPickStageMediator.h"

namespace client::ui::panels::lobby {

// Thins out the top bar while the tutorial lets the player pick a machine.
class LobbyHudPanelTopMediator : public TutorialPickStageMediator<DefaultLobbyHudPanelTop> {
public:
    LobbyHudPanelTopMediator(DefaultLobbyHudPanelTop& view, const ChestTutorialModel& tutorial,
                             EventDispatcher& eventBus)
        : TutorialPickStageMediator(view, tutorial, eventBus) {}
};

}  // namespace client::ui::panels::lobby
