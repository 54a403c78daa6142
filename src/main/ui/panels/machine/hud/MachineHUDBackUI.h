#pragma once
#include "main/Core.h"
#include "main/playersegmentationoffers/IPlayerSegmentationMediatable.h"

namespace client::ui::panels::machine::hud {

// A place behind the HUD, as wide as the screen, in which an offer that is addressed to its id may draw itself.
class MachineHUDBackUI : public UIBox, public IPlayerSegmentationMediatable {
public:
    explicit MachineHUDBackUI(std::shared_ptr<TextureGroup> textureGroup) : _textureGroup(std::move(textureGroup)) {}

    std::string getPlayerSegmentationID() const override { return "MachineHUDBackUI"; }
    UIGroup& getPlayerSegmentationOfferUIGroup() override { return *this; }
    const std::shared_ptr<TextureGroup>& textureGroup() const override { return _textureGroup; }

protected:
    void setUp() override { setFixedWidth(Core::screenWidth); }

private:
    const std::shared_ptr<TextureGroup> _textureGroup;
};

}  // namespace client::ui::panels::machine::hud
