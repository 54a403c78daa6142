/*
 * Shows the winning symbol with "x5" on a starburst and offers to share the win. shareH opens the
 * friends dialog and pauses the machine's line cycle; once that dialog is destroyed, sharedH lets
 * the lines run on and closes this one. The machine is held weakly, so each use locks it first.
 */
#include "main/ui/dialogs/fiverow/FiveRowDialog.h"

#include "machine/MachineBase.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "main/fb/RequestType.h"
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"

namespace client::ui::dialogs::fiverow {

using spinwin::anounce::GoldLettering;

// The machine is looked up once, here, so the pause and its end reach the same one.
FiveRowDialog::FiveRowDialog(std::shared_ptr<CoreTexture> symbol)
    : _symbol(std::move(symbol)), _machine(MachineBase::open()) {}

void FiveRowDialog::initialise() {
    constexpr double TIMES_SIZE = 40;
    enableDefaultClose();
    const auto symbol = create<UIQuad>(GpuHelper::quad2dFromTexture(_symbol));
    const TextStyle style(FontCore::olijoBoldFont, TIMES_SIZE, GoldLettering::COLOR,
                          GoldLettering::outlined(TIMES_SIZE));
    // The "x5" is offset by half the symbol's width and a third of its height: for a symbol of 120
    // by 90, by 60 and 30.
    const auto picture = zel::layout::core::with(
        create<UIBox>(), {anchor({themeHelper().picture("dialogs.chestOpen.ChestStarburst")}), symbol,
                          anchor({text("x5", style)}, {symbol->getWidth() / 2, symbol->getHeight() / 3})});
    picture->setPadding(120, 16);
    const auto share = button(local("Share"), [this] { shareH(); }, {.mode = DefaultButtonModes::SOCIAL});
    initTitleDialog(column(6, {heading(local("Fantastic!")), text(local("Share your big win with your friends!"), 18),
                               picture, row(24, {share, button(local("Skip"), closing())}),
                               text(local("Share coins with your friends!"), 16, ACCENT)}),
                    "5 IN A ROW!", {.hasCloseButton = true});
}

void FiveRowDialog::shareH() {
    const auto sharing = Dialog::openInviteAppFriends(RequestType::FIVE_IN_A_ROW_COINS);
    // If no dialog was opened, nothing may be paused, for nothing would set the lines going again.
    if (!sharing) return;
    if (const auto machine = _machine.lock()) machine->getLineCycleComponent().pause(true);
    sharing->signalDestroyed.add(this, &FiveRowDialog::sharedH);
}

void FiveRowDialog::sharedH() {
    // The machine may be gone by now; the dialog closes all the same.
    if (const auto machine = _machine.lock()) machine->getLineCycleComponent().pause(false);
    skipClose();
}

}  // namespace client::ui::dialogs::fiverow
