/*
 * Gives the announcements without a coin count their titles, rims and effects. The base dialog
 * calls celebrate at the end of its opening, unless it was cut short. Only the prize sets timers
 * here: one for signalContinue, and one for its own early completion, which its close makes up for
 * if need be.
 */
#include "main/ui/dialogs/spinwin/anounce/FeatureAnnouncements.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/spinwin/ConfettiManager.h"
#include "main/ui/dialogs/spinwin/StarBurstManager.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::dialogs::spinwin::anounce {

namespace {

// Any count other than 4 or 5, the default 0 included, gets the plain title.
const char* bonusTitle(int bestCount) {
    if (bestCount == 4) return "BIG BONUS GAME!";
    return bestCount == 5 ? "SUPER\nBonus Game!" : "Bonus Game!";
}

void cheerGame() {
    Gui::confettiManager->start();
    Core::sfxEngine->playQuickSfx(vq::sfx::BonusWinS, 0.5);
}

}  // namespace

AnnounceFiveRowDialog::AnnounceFiveRowDialog()
    : AnnounceTextDialog({.title = "5 IN A ROW!", .fontSize = 68, .rim = {0x78C7FD, 0x1B74DC}}) {}

void AnnounceFiveRowDialog::celebrate() {
    Gui::confettiManager->start();
}

AnnounceScatterDialog::AnnounceScatterDialog()
    : AnnounceTextDialog({.title = "FREE SPINS!", .fontSize = 68, .rim = {0x6FDC5C, 0x128A2C}, .isModal = true}) {}

void AnnounceScatterDialog::celebrate() {
    cheerGame();
}

AnnounceBonusDialog::AnnounceBonusDialog(int bestCount)
    : AnnounceTextDialog({.title = bonusTitle(bestCount), .fontSize = 68, .isModal = true}) {}

void AnnounceBonusDialog::celebrate() {
    cheerGame();
}

AnnouncePrizeDialog::AnnouncePrizeDialog()
    : AnnounceTextDialog({.title = "PRIZE", .fontSize = 68, .rim = {0xFC6FB0, 0xD60D4B}, .burstScale = 0.7}) {}

void AnnouncePrizeDialog::celebrate() {
    Gui::starBurstManager->start();
    continueAfter(0.8);
    // This falls before the earliest regular close. forceFinish drops the timer, and endClose then
    // sends the signal instead.
    _tickTimeout.add(1.3, this, &AnnouncePrizeDialog::completeEarly);
}

void AnnouncePrizeDialog::endClose() {
    // completeEarly still uses this object after the base has ended the close, so the hold is
    // taken first.
    const Hold hold(*this);
    AnnounceTextDialog::endClose();
    completeEarly();
}

void AnnouncePrizeDialog::completeEarly() {
    // The flag is set before the dispatch, so a listener that closes the dialog cannot bring a
    // second signal.
    if (!std::exchange(_isComplete, true)) signalEarlyComplete.dispatch(*this);
}

}  // namespace client::ui::dialogs::spinwin::anounce
