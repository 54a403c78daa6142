#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::freespins {

// Presents the award and the end of a round of free spins, and gives the machine its look for that time. Counting and
// playing them is the machine's. Every dialog that it returns is already queued.
class IFreeSpinsComponent : public IMachineComponentTickable {
public:
    Signal<> signalFreeSpinsShown;     // the trigger symbols have had their time
    Signal<> signalEndFreeSpinsShown;  // only after openEndFreeSpinsDialog() has said yes

    virtual bool preventQuickStop() const = 0;

    virtual void showFreeSpinSymbols(double delay) = 0;
    virtual void beginAnnounceFreeSpins() = 0;
    // None where the machine has no dialog of its own for this award.
    virtual std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog(const std::string& machineName) = 0;
    virtual std::shared_ptr<AnnounceBaseDialog> openAnnounceFreeSpins(int numFreeSpins,
                                                                      const std::string& machineStyleName) = 0;
    virtual std::shared_ptr<AnnounceBaseDialog> openRetriggerFreeSpins(int numFreeSpins,
                                                                       const std::string& machineStyleName) = 0;
    virtual void replaceReels(bool freeSpinMode, bool skipAnimation = false) = 0;
    virtual void fadeBackdrops(double to) = 0;  // 1: those of free spins

    // Whether the machine has a dialog of its own for the end.
    virtual bool openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout,
                                        const std::string& machineStyleName) = 0;
    virtual void endFreeSpinsDialogShown() = 0;

    virtual XmlSection getXmlSettings() const = 0;  // `FreeSpin`
};

}  // namespace machine::component::freespins
