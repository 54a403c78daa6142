#pragma once
#include "main/jackpots/models/Jackpot.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorModel.h"

namespace client::ui::panels::lobby::machineselector {

// The pages of tiles. Three stand side by side: a position of 1 shows the current one, 0 the one before and 2 the next.
// Pages count from 1.
class ILobbyView {
public:
    virtual ~ILobbyView() = default;

    virtual void setFilteredList(MachineList list) = 0;
    virtual void show() = 0;  // makes the tiles of that list anew; they stand on no page yet
    virtual void tick(double dt) = 0;
    virtual void resize(double width) = 0;
    virtual void destroy() = 0;

    virtual int getNumberOfPages() const = 0;
    virtual void fillPagesWithMachines(int currentPage) = 0;
    virtual void warpLeftPage(int destinationPage) = 0;  // another page in the place of the one before
    virtual void warpRightPage(int destinationPage) = 0;
    virtual double getScrollPosition() const = 0;
    virtual void updateMachineBoxPosition(double position) = 0;
    virtual double clampedPosition(double position) const = 0;
    virtual void setResting(bool resting) = 0;  // pages at rest are drawn from a cache

    virtual std::optional<Point> getMachinePosition(
        int machineId) const = 0;  // none unless it is on a page that stands
    virtual void triggerBurst(int machineId) = 0;
    virtual void machineUnlocked(const std::string& machineIdName) = 0;
    virtual void jackpotActivated(const Jackpot& jackpot) = 0;
    virtual void jackpotUpdated(const Jackpot& jackpot) = 0;
    virtual void jackpotDeactivated(const Jackpot& jackpot) = 0;

    Signal<std::shared_ptr<PlayableMachineThemeData>> signalThemeSelected;
};

}  // namespace client::ui::panels::lobby::machineselector
