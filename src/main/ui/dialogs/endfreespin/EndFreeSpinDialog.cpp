/*
 * Builds the summary of a finished round from the number of spins and the payout. The payout
 * decides on the picture, the wording and whether an amount is highlighted. Whether sharing is
 * possible decides between a hint with two buttons and a plain OK.
 */
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"

#include "main/Core.h"
#include "main/fb/RequestType.h"
#include "main/textures/DrawnAsset.h"
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"

namespace client::ui::dialogs::endfreespin {

using spinwin::anounce::GoldLettering;

void EndFreeSpinDialog::initialise() {
    const auto content = create<UIVBox>();
    content->setPadding(60, 0);
    if (_payout != 0) {
        content->addChild(create<UIQuad>(textures::DrawnAsset::quad("EndFreeSpinStackA", *_textureGroup)));
        // The negative space pulls the amount up over the lower edge of the picture.
        content->addSpacer(-40);
    } else {
        content->addSpacer(20);
    }
    content->addChild(createAmountLine());
    content->addSpacer(12);
    content->addChild(Dialog::canShare() ? createSharing() : mainButton(local("OK"), closing())->getUI());
    initTitleDialog(content, Core::localString->loadNumber("YOU COMPLETED {number} FREE SPINS!", _freeSpins),
                    {.hasCloseButton = true});
}

std::shared_ptr<UIObject> EndFreeSpinDialog::createSharing() {
    constexpr double HINT_WIDTH = 560;
    const char* const hint = _payout != 0 ? "Remember to be social and share your good luck with your friends!"
                                          : "Remember to be social and share free coins with your friends!";
    const auto share =
        button(local("Send free coins!"), [this] { shareButtonClickedH(); }, {.mode = DefaultButtonModes::SOCIAL});
    return column(12, {text(local(hint), 15, ACCENT, HINT_WIDTH), row(24, {share, button(local("Skip"), closing())})});
}

void EndFreeSpinDialog::shareButtonClickedH() {
    // Opens the invitation first and then closes this dialog, so one click does both.
    Dialog::openInviteAppFriends(RequestType::FREE_SPIN_CREDITS);
    close();
}

// A win stands out of its sentence, wherever the language has it.
std::shared_ptr<UIObject> EndFreeSpinDialog::createAmountLine() const {
    static constexpr double AMOUNT_SIZE = 38;
    const TextStyle amountStyle(FontCore::olijoBoldFont, AMOUNT_SIZE, GoldLettering::COLOR,
                                GoldLettering::outlined(AMOUNT_SIZE));
    const auto payout = static_cast<double>(_payout);
    // Has to be written just as loadCurrency writes it into the sentence, because the parts are
    // compared with it as text.
    const std::string amount = Core::localString->calculateCurrency(payout);
    const std::string sentence = Core::localString->loadCurrency("You won {number} coins!", payout);
    // Nothing won is nothing to highlight, so the sentence stays in one piece.
    if (_payout == 0) return text(sentence, 26);
    const auto line = create<UIHBox>();
    line->setGap(4);
    // With 500 coins in English the parts are "You won ", "500" and " coins!", and the middle one
    // gets the gold style. A part is empty where the sentence starts or ends with the amount, and
    // is skipped.
    for (const std::string& part : Core::localString->splitMessage(amount, sentence)) {
        if (part == amount) {
            line->addChild(text(amount, amountStyle));
        } else if (!part.empty()) {
            line->addChild(text(part, 26));
        }
    }
    return line;
}

}  // namespace client::ui::dialogs::endfreespin
