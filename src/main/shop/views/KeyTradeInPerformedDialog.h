#pragma once
#include "main/ui/components/StarBurstAnimation.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::shop::views {

// The coins that the player has got for his keys.
class KeyTradeInPerformedDialog : public ui::dialogs::ChromeUIDialog {
public:
    explicit KeyTradeInPerformedDialog(std::int64_t coins) : _coins(coins) {}

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    const std::int64_t _coins;
    std::shared_ptr<ui::components::StarBurstAnimation> _rays;
};

}  // namespace client::shop::views
