// Celebrations and rewards.
#include "main/Dialog.h"
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"
#include "main/ui/dialogs/levelup/LevelUpDialog.h"
#include "main/ui/dialogs/levelup/LevelUpWithGemsDialog.h"

namespace client {

namespace levelup = ui::dialogs::levelup;

Dialog::Opened<PopupDialog> Dialog::openLevelUp(const LevelData& levelUpData) {
    // The gem count picks the class: 5 gems open LevelUpWithGemsDialog, 0 the plain one. Both come
    // back as their common base, so callers can't tell which they got.
    if (levelUpData.getGems() > 0) return open<levelup::LevelUpWithGemsDialog>(Turn::LAST, levelUpData);
    return open<levelup::LevelUpDialog>(Turn::LAST, levelUpData);
}

// Queued last, so it shows after the dialogs already waiting.
Dialog::Opened<EndFreeSpinDialog> Dialog::openEndFreeSpins(int freeSpins, std::int64_t payout) {
    return open<EndFreeSpinDialog>(Turn::LAST, freeSpins, payout);
}

}  // namespace client
