#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::jackpots::views {

// Names the machine and the amount, once the celebration is over, and offers to share the luck.
class JackpotsWinShareDialog : public PopupDialog {
public:
    JackpotsWinShareDialog(std::int64_t coins, std::string machineId)
        : _coins(coins), _machineId(std::move(machineId)) {}

    void initialise() override;

private:
    std::shared_ptr<UIObject> createSharing();
    void shareH();

    const std::int64_t _coins;
    const std::string _machineId;
};

// The jackpot of the open machine has ended, and there is no new one yet.
class JackpotDeactivatedDialog : public PopupDialog {
public:
    void initialise() override;
};

}  // namespace client::jackpots::views
