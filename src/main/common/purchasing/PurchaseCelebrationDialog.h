#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::common::purchasing {

// The coins or chips that were bought, in a light from which they fly to their balance, and the VIP points that came
// with them. It goes by itself, and keeps other news waiting until then.
class PurchaseCelebrationDialog : public PopupDialog {
public:
    // `goods` is the id of their picture.
    PurchaseCelebrationDialog(std::string goods, int vipPoints) : _goods(std::move(goods)), _vipPoints(vipPoints) {}

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    const std::string _goods;
    const int _vipPoints;
    double _age = 0;
    std::shared_ptr<Quad2d> _rays;
};

}  // namespace client::common::purchasing
