/*
 * Pays out coins, gems and keys with one class, whose instances differ in the reply's field they
 * read, the text for a late purchase and the function that credits the amount. An immediate payout
 * credits from the middle of the screen, while a delayed one hands the same function to a dialog,
 * to be called with a point.
 */
#include "main/common/purchasing/managers/AmountPayout.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/common/purchasing/PurchaseCelebrationDialog.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::common::purchasing::managers {

namespace {

constexpr const char* COINS = "addedCredits";

}  // namespace

void AmountPayout::doPayout(const Value& reply) {
    // Only a reply that also adds coins moves the starting point: with 500 in `addedCredits`, gems
    // start `_aside` away from the middle, with 0 or no number in the middle itself.
    const double aside = reply[COINS].number(0) > 0 ? _aside : 0;
    _credit(reply[_type].whole(), {Core::screenWidth / 2 + aside, Core::screenHeight / 2});
}

void AmountPayout::handleDelayedPayout(const Value& reply, Milliseconds transactionTimeMs) {
    const std::int64_t amount = reply[_type].whole();
    // Function and amount are captured by value, so the callback needs neither this object nor the
    // reply later on.
    Dialog::openDelayedGoods(_delayed, amount, transactionTimeMs,
                             [credit = _credit, amount](Point from) { credit(amount, from); });
}

std::shared_ptr<AmountPayout> AmountPayout::ofCoins() {
    static constexpr DelayedGoods PACK{"A coin purchase of {coinAmount} coins from {number} day ago was delayed.",
                                       "{coinAmount}", "Collect"};
    return std::make_shared<AmountPayout>(
        COINS, PACK, [](std::int64_t coins, Point from) { Gui::iconSwarm->coinSwarm(from, coins, coins); });
}

std::shared_ptr<AmountPayout> AmountPayout::ofGems() {
    static constexpr DelayedGoods GEMS{"A chips purchase of {gemsAmount} gems from {number} day ago was delayed.",
                                       "{gemsAmount}", "Collect"};
    return std::make_shared<AmountPayout>(
        "addedGems", GEMS, [](std::int64_t gems, Point from) { Gui::iconSwarm->gemSwarm(from, gems, gems); },
        PurchaseCelebrationDialog::CHIPS_BESIDE_COINS);
}

std::shared_ptr<AmountPayout> AmountPayout::ofKeys() {
    static constexpr DelayedGoods KEYS{"A keys purchase of {keysAmount} keys from {number} day ago was delayed.",
                                       "{keysAmount}", "OK"};
    // The point is ignored, as no swarm flies for keys; their count is raised right here.
    return std::make_shared<AmountPayout>("addedMachineKeys", KEYS, [](std::int64_t keys, Point) {
        Dialog::openKeyPurchaseSuccessDialog(keys);
        Core::userManager->currentPlayer()->keysCollected()->add(static_cast<double>(keys));
    });
}

}  // namespace client::common::purchasing::managers
