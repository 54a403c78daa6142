#pragma once
#include "main/ui/panels/lobby/DefaultLobbyHudPanelTop.h"

namespace theme::views {

// The top bar on a strip of velvet, with the sign of the house at its left.
class VQLobbyHudPanelTop : public client::ui::panels::lobby::DefaultLobbyHudPanelTop {
public:
    using DefaultLobbyHudPanelTop::DefaultLobbyHudPanelTop;

protected:
    void setUp() override;
};

}  // namespace theme::views
