/*
 * Sets how each size of win looks and how long it holds up the game. The constructors hand the
 * win, the count time and the look to AnnounceNumberDialog; celebrate, called once the dialog has
 * opened, starts the effects and the timer for signalContinue. That timer follows the count time,
 * with an encore added where there are fireworks.
 */
#include "main/ui/dialogs/spinwin/anounce/WinAnnouncements.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/dialogs/spinwin/ConfettiManager.h"
#include "main/ui/dialogs/spinwin/FireworkManager.h"
#include "main/ui/dialogs/spinwin/anounce/numbercountup/DrawnNumberCountup.h"

namespace client::ui::dialogs::spinwin::anounce {

namespace {

constexpr double FIREWORKS_ENCORE = 2;  // seconds after the count

}  // namespace

// Count time 0 shows the number at once, the empty title draws no text, and burstScale 0 keeps the
// burst from being made.
AnnounceNegativeWinDialog::AnnounceNegativeWinDialog(std::int64_t win, XmlSection settings)
    : AnnounceNumberDialog(win, 0, {.burstScale = 0}, std::move(settings)) {}

AnnounceNumberDialog::Number AnnounceNegativeWinDialog::getNumberText(
    const std::shared_ptr<TextureGroup>& textureGroup) const {
    return std::make_shared<numbercountup::DrawnNumberCountup>(textureGroup, 0.67);
}

// On three reels with a host scale of 0.8, the title gets a scale of 0.92 and stands 144.44 below
// the host's offset.
AnnounceWinDialog::AnnounceWinDialog(std::int64_t win, double duration, XmlSection settings)
    : AnnounceNumberDialog(win, duration,
                           {.title = "WIN",
                            .fontSize = 69,
                            .rim = {0xFD8A3B, 0xC2410C},
                            .burstScale = 0.5,
                            .onThreeReels = {{1.15, 157}}},
                           std::move(settings)) {}

AnnounceBigWinDialog::AnnounceBigWinDialog(std::int64_t win, double duration, XmlSection settings)
    : AnnounceNumberDialog(win, duration,
                           {.title = "BIG WIN!",
                            .fontSize = 78,
                            .rim = {0xFF7F9E, 0xC2185B},
                            .burstScale = 1.6,
                            .isRoyal = true,
                            .onThreeReels = {{0.9, 138}}},
                           std::move(settings)) {}

void AnnounceBigWinDialog::celebrate() {
    Gui::confettiManager->start(25);
    // The game may go on when the count time is over, though the dialog can still be showing.
    continueAfter(_countUpTime);
}

void AnnounceFireworksDialog::resizeH() {
    Gui::fireworkManager->setShadeSize({0, 0, Core::screenWidth, Core::screenHeight});
}

void AnnounceFireworksDialog::celebrate() {
    // The shade gets its size before the fireworks start, as no resize need have come since the
    // dialog was made.
    resizeH();
    // Fireworks and signal use the same sum: a count of 3 seconds gives 5 for both. Change them
    // together.
    Gui::fireworkManager->start(_countUpTime + FIREWORKS_ENCORE, isOnThreeReels() ? 0.5 : 1);
    continueAfter(_countUpTime + FIREWORKS_ENCORE);
}

// The line break counts in titleHeight: 69 * 2.3 = 158.7 before any fitting, which lifts the crown
// above both lines.
AnnounceSuperWinDialog::AnnounceSuperWinDialog(std::int64_t win, double duration, XmlSection settings)
    : AnnounceFireworksDialog(win, duration,
                              {.title = "SUPER\nBIG WIN!",
                               .fontSize = 69,
                               .rim = {0x6FDC5C, 0x128A2C},
                               .burstScale = 1.8,
                               .isRoyal = true,
                               .onThreeReels = {{0.74, 153}}},
                              std::move(settings)) {}

}  // namespace client::ui::dialogs::spinwin::anounce
