/*
 * Offers one of three buttons for a box in the tray, with a line of status text above them.
 * initialise builds all three and starts with the unlock offer; after that updateData reads the
 * slot from the tray model and picks the offer that suits its state. A click switches the buttons
 * off and dispatches the slot id, and they stay off until enableButtons is called.
 */
#include "main/chests/views/ChestInfoDialog.h"

#include "base/Text.h"
#include "main/chests/views/OpenNowButton.h"
#include "main/chests/views/StartUnlockButton.h"
#include "zel/convert/TimeConvert.h"

namespace client::chests::views {

using State = ChestSlotStateTypesEnum;
using zel::convert::TimeConvert;

void ChestInfoDialog::initialise() {
    enableDefaultClose();
    using Types = SpecialisedButtonTypes;
    _startUnlock = createChoice("Start Unlock", startUnlockSignal,
                                {.mode = DefaultButtonModes::SOCIAL,
                                 .id = ButtonIDs::CHEST_INFO_DIALOG_UNLOCK_BUTTON,
                                 .types = {Types::FACTORY_CHEST_INFO_START_UNLOCK_BUTTON}});
    _openNow = createChoice("Open Now", openChestSignal,
                            {.mode = DefaultButtonModes::PURCHASE,
                             .id = ButtonIDs::CHEST_INFO_DIALOG_OPEN_NOW_BUTTON,
                             .types = {Types::FACTORY_CHEST_INFO_OPEN_NOW_BUTTON}});
    _open = createChoice("Open", openChestSignal,
                         {.mode = DefaultButtonModes::SOCIAL, .id = ButtonIDs::CHEST_INFO_DIALOG_OPEN_BUTTON});
    _status = create<UIBox>();
    // The fixed height keeps the buttons in place when the status text comes and goes.
    _status->setFixedHeight(20);
    const auto choices = with(create<UIBox>(), {_startUnlock->getUI(), _openNow->getUI(), _open->getUI()});
    initialiseChrome(column(8, {createContents(), _status, choices}));
    // Until the first updateData, the time to show comes from the box itself.
    offerUnlock(_box.secsToBake);
}

std::shared_ptr<IButton> ChestInfoDialog::createChoice(const char* label, Signal<int>& clicked,
                                                       const ButtonLook& look) {
    // The three members are read at click time, since the later ones are still null when the first
    // button is made. The buttons go off before the dispatch, so a listener that calls
    // enableButtons at once has the last word.
    const auto clickedH = [this, &clicked] {
        for (const auto& choice : {_startUnlock, _openNow, _open}) choice->setActive(false);
        clicked.dispatch(_slotId);
    };
    return button(local(label), clickedH, look);
}

void ChestInfoDialog::offer(const std::shared_ptr<IButton>& choice, const std::string& status) {
    for (const auto& each : {_startUnlock, _openNow, _open}) each->setVisible(each == choice);
    // The exchange stores the new status and compares the old one, so the text is rebuilt only
    // when it changes. An empty status just clears the line.
    if (std::exchange(_statusText, status) == status) return;
    _status->removeChildren();
    if (!status.empty()) _status->addChild(text(status, 15, ACCENT));
}

void ChestInfoDialog::offerUnlock(std::int64_t seconds) {
    const std::string time = TimeConvert::niceFormatShortTimeChar(static_cast<double>(seconds));
    // If the button is of another class the cast gives null: the time is skipped, but the offer is
    // still made.
    if (auto* const start = dynamic_cast<StartUnlockButton*>(_startUnlock.get())) start->setTimeToUnlock(time);
    offer(_startUnlock);
}

void ChestInfoDialog::offerOpenNow(std::int64_t price, const std::string& status) {
    if (auto* const open = dynamic_cast<OpenNowButton*>(_openNow.get())) open->setPrice(price);
    offer(_openNow, status);
}

void ChestInfoDialog::updateData(const ChestsModel& tray) {
    // at throws if the slot id lies outside the tray.
    const ChestSlotVO& slot = tray.chestSlots.at(static_cast<std::size_t>(_slotId));
    if (slot.state == State::OPEN) {
        offer(_open);
    } else if (slot.state == State::OPEN_NOW) {
        const std::string left = TimeConvert::niceFormatTimeChar(static_cast<double>(slot.bakeTimeLeftSec));
        // The label is trimmed so that its own trailing space does not add to the one put in here.
        offerOpenNow(slot.openNowPrice, std::string(base::text::trim(local("Unlocking takes: "))) + " " + left);
    } else if (slot.state == State::LOCKED && tray.bakingSlotInProgress >= 0) {
        // This case has to be tested before the plain LOCKED one: a locked box can start to unlock
        // only while bakingSlotInProgress is negative.
        offerOpenNow(slot.openNowPrice, local("Another unlock is in progress!"));
    } else if (slot.state == State::LOCKED) {
        offerUnlock(slot.totalBakeTime);
    }
}

void ChestInfoDialog::enableButtons() {
    for (const auto& choice : {_startUnlock, _openNow, _open}) choice->setActive(true);
}

}  // namespace client::chests::views
