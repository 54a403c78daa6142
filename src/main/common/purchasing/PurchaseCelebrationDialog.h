#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::common::purchasing {

// Light behind the coins or chips that were bought, which fly above it, and the VIP points that came with them. It goes
// by itself, and keeps other news waiting until then.
class PurchaseCelebrationDialog : public PopupDialog {
public:
    explicit PurchaseCelebrationDialog(int vipPoints) : _vipPoints(vipPoints) {}

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    const int _vipPoints;
    double _age = 0;
    std::shared_ptr<Quad2d> _rays;
};

}  // namespace client::common::purchasing
