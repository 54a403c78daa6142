#pragma once
#include "main/common/machines/MachinesModel.h"
#include "main/jackpots/views/JackpotCounter.h"
#include "main/ui/dialogs/PopupDialog.h"

namespace client::jackpots::views {

// Greets a player with the machines that have a jackpot. A tap on one opens it.
class JackpotsNowAvailableDialog : public PopupDialog {
public:
    using Machine = MachinesModel::Playable;

    JackpotsNowAvailableDialog(Jackpots jackpots, const MachinesModel& machines)
        : _machines(machines), _jackpots(std::move(jackpots)) {}

    Signal<Machine> signalMachineClicked;

    void setJackpots(Jackpots jackpots);  // an empty list leaves what it shows
    void initialise() override;

protected:
    void tick(double dt) override;

private:
    void fillRow();
    std::shared_ptr<UIObject> createCabinet(const Jackpot& jackpot);

    const MachinesModel& _machines;
    Jackpots _jackpots;
    const std::shared_ptr<UIHBox> _row = create<UIHBox>();
    std::vector<std::shared_ptr<JackpotCounter>> _counters;    // in the order of the jackpots, as the next
    std::vector<std::shared_ptr<AtlasAnimation2d>> _padlocks;  // of those that he can't play yet
};

}  // namespace client::jackpots::views
