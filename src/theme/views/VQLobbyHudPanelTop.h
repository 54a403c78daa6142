#pragma once
#include "main/ui/panels/lobby/DefaultLobbyHudPanelTop.h"

namespace theme::views {

// The top bar on a strip of velvet, with the sign of the house at its left.
class VQLobbyHudPanelTop : public client::ui::panels::lobby::DefaultLobbyHudPanelTop {
public:
    using DefaultLobbyHudPanelTop::DefaultLobbyHudPanelTop;

    void resizeH() override;

protected:
    void setUp() override;

private:
    std::shared_ptr<UIQuad> _valance;
};

}  // namespace theme::views
