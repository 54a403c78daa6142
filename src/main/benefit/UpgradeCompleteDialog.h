#pragma once
#include "main/benefit/UpgradeVO.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::benefit {

struct UpgradeCompleteDialogVO {
    UpgradeVO::Type type = UpgradeVO::FREE_CHEST;
    int level = 1;               // that the upgrade has reached
    std::string coinChangeFrom;  // amounts as they are to be read; without them no change is shown
    std::string coinChangeTo;
};

// An upgrade has gone a level up. It comes with an UpgradeCompleteEvent, which no feature sends yet.
class UpgradeCompleteDialog : public TitleDialog {
public:
    explicit UpgradeCompleteDialog(UpgradeCompleteDialogVO upgrade) : _upgrade(std::move(upgrade)) {}

    void initialise() override;

private:
    std::shared_ptr<UIObject> createCoinChange() const;

    const UpgradeCompleteDialogVO _upgrade;
};

}  // namespace client::benefit
