#pragma once
#include "main/ui/panels/lobby/LobbyHudPanelBottom.h"
#include "main/ui/panels/lobby/TutorialPickStageMediator.h"

namespace client::ui::panels::lobby {

// Empties the bottom bar while the tutorial lets the player pick a machine.
class LobbyHudPanelBottomMediator : public TutorialPickStageMediator<LobbyHudPanelBottom> {
public:
    LobbyHudPanelBottomMediator(LobbyHudPanelBottom& view, const ChestTutorialModel& tutorial,
                                EventDispatcher& eventBus)
        : TutorialPickStageMediator(view, tutorial, eventBus) {}
};

}  // namespace client::ui::panels::lobby
