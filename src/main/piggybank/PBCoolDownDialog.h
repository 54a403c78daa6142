#pragma once
#include "main/piggybank/PBModel.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::piggybank {

// The broken bank is being mended. Whoever buys coins meanwhile has it back at once, and full of them.
class PBCoolDownDialog : public ChromeUIDialog {
public:
    explicit PBCoolDownDialog(const PBModel& model) : _model(model) {}

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    void goToShop();

    const PBModel& _model;
    IThemeHelper::Text _countdown;
    std::int64_t _shownSeconds = -1;
};

}  // namespace client::piggybank
