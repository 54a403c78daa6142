#pragma once
#include "main/piggybank/PBSmash.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::piggybank {

// The bank breaks, and its coins fly to the balance. However the dialog ends, they are booked exactly once.
class PBPurchaseCompleteDialog : public TitleDialog {
public:
    PBPurchaseCompleteDialog(std::int64_t coins, std::string smashUrl)
        : _coins(coins), _smashUrl(std::move(smashUrl)) {}

    void initialise() override;

protected:
    void endOpen() override;
    void tick(double dt) override;
    void destroy() override;

private:
    void spawnCoins();

    const std::int64_t _coins;
    const std::string _smashUrl;
    std::shared_ptr<PBSmash> _smash;
    bool _arePaid = false;
};

}  // namespace client::piggybank
