#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::lobby {

// The bar along the top of the lobby.
class ILobbyHudPanelTop {
public:
    virtual ~ILobbyHudPanelTop() = default;

    virtual std::shared_ptr<UIObject> getUIObject() = 0;
    virtual void resizeH() = 0;
    virtual void tick(double dt) = 0;
    virtual void destroy() = 0;
};

}  // namespace client::ui::panels::lobby
