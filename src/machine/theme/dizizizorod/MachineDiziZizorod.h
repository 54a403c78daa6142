#pragma once
#include "machine/theme/pirates/MachinePirates.h"

namespace machine::theme::dizizizorod {

// The picture palace: the pirates' rules, with a film over the mystery symbols and a curtain before and after the free
// spins. Its configuration must choose its foreground, since only the shut curtain brings the end dialog.
class MachineDiziZizorod : public pirates::MachinePirates {
public:
    static constexpr const char* TEMPLATE_NAME = "dizizizorod";

    explicit MachineDiziZizorod(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> getPayTableDialog() override;
    std::shared_ptr<DisplayDialog> openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout) override;

protected:
    void configureSettingsAfterMachineLoad() override;
    std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog() override;
    void reelSpinCompleteH(MachineReel& reel) override;

private:
    void showCongratsDialogH();

    std::shared_ptr<DisplayDialog> _endDialog;  // while it waits for the curtain
};

}  // namespace machine::theme::dizizizorod
