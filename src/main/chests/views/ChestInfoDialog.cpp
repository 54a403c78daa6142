#include "main/chests/views/ChestInfoDialog.h"

#include "base/Text.h"
#include "zel/convert/TimeConvert.h"

namespace client::chests::views {

using State = ChestSlotStateTypesEnum;
using zel::convert::TimeConvert;

void ChestInfoDialog::initialise() {
    enableDefaultClose();
    _startUnlock = createChoice("Start Unlock", startUnlockSignal,
                                {.mode = DefaultButtonModes::SOCIAL, .id = ButtonIDs::CHEST_INFO_DIALOG_UNLOCK_BUTTON});
    addNote(_startUnlock, "dialogs.chestinfo.clock", TextStyleIDs::START_UNLOCK_BUTTON_TIMER_TEXT);
    _openNow = createChoice("Open Now", openChestSignal,
                            {.mode = DefaultButtonModes::PURCHASE, .id = ButtonIDs::CHEST_INFO_DIALOG_OPEN_NOW_BUTTON});
    addNote(_openNow, "shop.ShopTileGem", TextStyleIDs::OPEN_NOW_BUTTON_PRICE_TEXT);
    _open = createChoice("Open", openChestSignal,
                         {.mode = DefaultButtonModes::EARN, .id = ButtonIDs::CHEST_INFO_DIALOG_OPEN_BUTTON});
    _status = create<UIBox>();
    _status->setFixedHeight(20);
    const auto choices = with(create<UIBox>(), {_startUnlock.ui, _openNow.ui, _open.ui});
    initialiseChrome(column(8, {createContents(), _status, choices}));
    offer(_startUnlock, TimeConvert::niceFormatShortTimeChar(static_cast<double>(_box.secsToBake)));
}

ChestInfoDialog::Choice ChestInfoDialog::createChoice(const char* label, Signal<int>& clicked, const ButtonLook& look) {
    const auto clickedH = [this, &clicked] {
        for (const Choice& choice : {_startUnlock, _openNow, _open}) choice.button->setActive(false);
        clicked.dispatch(_slotId);
    };
    const auto made = button(local(label), clickedH, look);
    return {made, with(create<UIBox>(), {made->getUI()})};
}

void ChestInfoDialog::addNote(Choice& choice, const char* picture, std::string_view textId) const {
    constexpr double BOTTOM = 13;
    choice.note = themeHelper().text(_textureGroup, "", {.mode = TextMode::UNDEFINED, .id = textId, .dynamic = true});
    const auto note = row(4, {choice.note, themeHelper().picture(picture, UIObjectIDs::OPEN_NOW_BUTTON_GEM_UIQUAD)});
    note->attachBottom(BOTTOM);
    choice.ui->addChild(note);
}

void ChestInfoDialog::offer(const Choice& choice, const std::string& note, const std::string& status) {
    for (const Choice& each : {_startUnlock, _openNow, _open}) each.ui->setVisible(each.ui == choice.ui);
    if (choice.note) choice.note->setText(note);
    if (std::exchange(_statusText, status) == status) return;
    _status->removeChildren();
    if (!status.empty()) _status->addChild(text(status, 15, ACCENT));
}

void ChestInfoDialog::updateData(const ChestsModel& tray) {
    const ChestSlotVO& slot = tray.chestSlots.at(static_cast<std::size_t>(_slotId));
    const std::string price = base::number::toText(std::int64_t{slot.openNowPrice});
    if (slot.state == State::OPEN) {
        offer(_open, "");
    } else if (slot.state == State::OPEN_NOW) {
        const std::string left = TimeConvert::niceFormatTimeChar(static_cast<double>(slot.bakeTimeLeftSec));
        offer(_openNow, price, std::string(base::text::trim(local("Unlocking takes: "))) + " " + left);
    } else if (slot.state == State::LOCKED && tray.bakingSlotInProgress >= 0) {
        offer(_openNow, price, local("Another unlock is in progress!"));
    } else if (slot.state == State::LOCKED) {
        offer(_startUnlock, TimeConvert::niceFormatShortTimeChar(static_cast<double>(slot.totalBakeTime)));
    }
}

void ChestInfoDialog::enableButtons() {
    for (const Choice& choice : {_startUnlock, _openNow, _open}) choice.button->setActive(true);
}

}  // namespace client::chests::views
