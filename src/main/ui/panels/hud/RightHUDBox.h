#pragma once
#include "machine/Forward.h"
#include "main/jackpots/views/JackpotMeterGroup.h"
#include "main/offerbuttonsale/OfferButtonSaleButtonUI.h"

namespace client::ui::panels::hud {

// The column at the right of the reels. Beside three reels there is room for the paytable's button and the number of
// lines, and it stands in the middle of that room, smaller where that is narrow; else it keeps to the screen's edge.
class RightHUDBox : public UIBox {
public:
    RightHUDBox(std::shared_ptr<TextureGroup> textureGroup, const MachineBase& machine);

    Signal<> paytableButtonTappedSignal;

    void resizeH();
    void tick(double dt) {
        _saleButton->tick(dt);
        _jackpotMeter->tick(dt);
    }

protected:
    void setUp() override;

private:
    bool hasThreeReels() const;
    void addPayTableButton();

    const std::shared_ptr<TextureGroup> _textureGroup;
    const MachineBase& _machine;
    const std::shared_ptr<OfferButtonSaleButtonUI> _saleButton;
    const std::shared_ptr<JackpotMeterGroup> _jackpotMeter;
    const std::shared_ptr<UIVBox> _column = create<UIVBox>();
};

}  // namespace client::ui::panels::hud
