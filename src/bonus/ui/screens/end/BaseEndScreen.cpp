/*
 * Reads the win from the result and wires the buttons that end a bonus. Skip and close dispatch
 * signalComplete, while share dispatches its own signal if sharing is possible. Each button is
 * also stored, which keeps it alive as long as the screen.
 */
#include "bonus/ui/screens/end/BaseEndScreen.h"

#include "bonus/ui/screens/PrizeBonus.h"
#include "main/Core.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace bonus::ui::screens::end {

void BaseEndScreen::setResultObject(const Value& resultObject) {
    _payout = resultObject["winAmount"].whole();
    _betAmount = resultObject["betAmount"].whole();
    _prizeBonusFactor = prizeBonusFactorOf(resultObject);
}

void BaseEndScreen::setShareButton(std::shared_ptr<BaseButton> button) {
    button->signalClicked.add(this, &BaseEndScreen::shareH);
    _buttons.push_back(std::move(button));
}

void BaseEndScreen::setSkipButton(std::shared_ptr<BaseButton> button) {
    button->signalClicked.add(this, [this] { signalComplete.dispatch(); });
    _buttons.push_back(std::move(button));
}

void BaseEndScreen::setCloseButton(std::shared_ptr<BaseButton> button) {
    // Set before the button is handed on, since the move in the next line leaves this pointer
    // empty. Apart from its visibility it acts as a skip button.
    button->setVisible(Core::localMode);
    setSkipButton(std::move(button));
}

void BaseEndScreen::shareH() {
    (Dialog::canShare() ? signalShareComplete : signalComplete).dispatch();
}

std::string BaseEndScreen::getShareButtonText() {
    return Core::localString->load("Share");
}

std::string BaseEndScreen::getShareLabelText() const {
    return Core::localString->load("Share extra bonus coins with your friends!");
}

}  // namespace bonus::ui::screens::end
