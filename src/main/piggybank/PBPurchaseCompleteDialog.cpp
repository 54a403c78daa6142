/*
 * Shows how many coins came out of the bank, along with the hammer blow that frees them. Once the
 * dialog has opened, strike() starts the animation, and its signalBroken runs spawnCoins() at the
 * blow. destroy() calls spawnCoins() as well, and _arePaid lets only the first call through.
 */
#include "main/piggybank/PBPurchaseCompleteDialog.h"

#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/piggybank/PBPicture.h"

namespace client::piggybank {

void PBPurchaseCompleteDialog::initialise() {
    const IThemeHelper& theme = themeHelper();
    enableDefaultClose();
    // The pieces get the same height as the whole bank, whose place they take at the blow.
    _smash = create<PBSmash>(create<PBPicture>(_textureGroup, _smashUrl, "piggy.broken", PBSmash::HEIGHT));
    _smash->signalBroken.add(this, &PBPurchaseCompleteDialog::spawnCoins);
    const std::string amount = Core::localString->loadCurrency("{number}", static_cast<double>(_coins));
    const auto received = column(0, {theme.text(_textureGroup, local("You have received"), "PiggyBank_words"),
                                     theme.text(_textureGroup, amount, "PiggyBank_coins"),
                                     theme.text(_textureGroup, local("coins!"), "PiggyBank_words")});
    initTitleDialog(column(10, {row(26, {_smash, received}), button(local("OK"), closing())}), "CONGRATULATIONS!",
                    {.hasCloseButton = true});
}

void PBPurchaseCompleteDialog::endOpen() {
    TitleDialog::endOpen();
    if (isOpen()) _smash->strike();
}

void PBPurchaseCompleteDialog::spawnCoins() {
    constexpr double SECONDS = 5;
    // The bank stands left of the words in the row, so the coins rise from left of the centre.
    constexpr Point TO_THE_BANK{-60, 0};
    if (std::exchange(_arePaid, true) || !Gui::fountainOverlay) return;
    Gui::fountainOverlay->spawnCoinsForTimePeriod(SECONDS, _coins, {.settings = {.centerOffset = TO_THE_BANK}});
}

void PBPurchaseCompleteDialog::tick(double dt) {
    // The base tick could end the dialog; the hold keeps _smash there for the line after it.
    const Hold hold(*this);
    TitleDialog::tick(dt);
    _smash->tick(dt);
}

void PBPurchaseCompleteDialog::destroy() {
    spawnCoins();  // he may not have waited for the blow
    // Comes after spawnCoins(), so that a fountain begun just above is stopped too.
    if (Gui::fountainOverlay) Gui::fountainOverlay->stopFountain(true, true);
    TitleDialog::destroy();
}

}  // namespace client::piggybank
