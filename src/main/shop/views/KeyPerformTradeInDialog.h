/*
 * Holds one trade-in offer from construction until confirmH() sends it on.
 */
#pragma once
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::shop::views {

// Asks before keys go for coins.
class KeyPerformTradeInDialog : public ui::dialogs::ChromeUIDialog {
public:
    using KeyTradeInVO = common::purchasing::managers::keys::KeyTradeInVO;

    explicit KeyPerformTradeInDialog(const KeyTradeInVO& offer) : _offer(offer) {}

    void initialise() override;

private:
    void confirmH();

    // A copy, so a new list of trade-ins in KeysModel can't change what the player agrees to.
    const KeyTradeInVO _offer;
};

}  // namespace client::shop::views
