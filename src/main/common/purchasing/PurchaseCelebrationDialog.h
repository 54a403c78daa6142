#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::common::purchasing {

// The coins and chips that were bought, in a light from which they fly to their balance, and the VIP points that came
// with them. It goes by itself, and keeps other news waiting until then.
class PurchaseCelebrationDialog : public PopupDialog {
public:
    static constexpr double CHIPS_BESIDE_COINS = -110;  // from the middle of the screen

    PurchaseCelebrationDialog(bool hasCoins, bool hasChips, int vipPoints)
        : _hasCoins(hasCoins), _hasChips(hasChips), _vipPoints(vipPoints) {}

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    const bool _hasCoins;
    const bool _hasChips;
    const int _vipPoints;
    double _age = 0;
    std::shared_ptr<Quad2d> _rays;
};

}  // namespace client::common::purchasing
