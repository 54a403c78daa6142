/*
 * Shows a row of cabinets, one for each jackpot, with the machine's art, a counter, and a padlock
 * if the machine is locked. setJackpots either rebuilds that row or, when the machines are the
 * same, just hands the counters their new amounts. This works because _counters runs parallel to
 * _jackpots: createCabinet adds exactly one counter for each jackpot, in order. The counters and
 * padlocks move only through this dialog's tick.
 */
#include "main/jackpots/views/JackpotsNowAvailableDialog.h"

#include "main/ui/dialogs/Anchor.h"
#include "main/ui/panels/lobby/machineselector/tiles/TileArt.h"

namespace client::jackpots::views {

using ui::panels::lobby::machineselector::tiles::TileArt;
using zel::layout::core::with;

void JackpotsNowAvailableDialog::initialise() {
    enableDefaultClose();
    fillRow();
    const auto content = column(
        14,
        {themeHelper().text(_textureGroup, local("Progressive Jackpots!"), "TextIDs_JACKPOT_OFFER_TITLE_TEXT")->getUI(),
         text(local("Now available on the\nfollowing games")), _row, button(local("OK"), closing())});
    initialisePopup(with(create<UIBox>(), {themeHelper().picture("jackpots.JackpotNowAvailableDialogBg"), content}));
}

// Can run again at any time. The two lists are cleared along with the row, or tick would go on
// moving parts of removed cabinets and the counters' indices would no longer match the jackpots.
void JackpotsNowAvailableDialog::fillRow() {
    constexpr double GAP = 8;
    _row->removeChildren();
    _row->setGap(GAP);
    _counters.clear();
    _padlocks.clear();
    for (const Jackpot& jackpot : _jackpots) _row->addChild(createCabinet(jackpot));
}

std::shared_ptr<UIObject> JackpotsNowAvailableDialog::createCabinet(const Jackpot& jackpot) {
    constexpr double COUNTER_ROOM = 40;
    const auto machine = _machines.getPlayableMachineDataByMachineIdName(jackpot.machineId);
    const auto tile = create<TileArt>(themeHelper(), TileArt::textureIdOf(jackpot.machineId));
    tile->id = "Jackpot_" + jackpot.machineId;
    tile->getContainer()->setTouch(true);
    // A locked machine is dispatched too; the padlock is just drawn on top, and the listener
    // decides what a tap does.
    tile->getContainer()->signalTouch.add(this, [this, machine](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) signalMachineClicked.dispatch(machine);
    });
    if (!machine->isUnlocked()) {
        _padlocks.push_back(
            create<AtlasAnimation2d>(IThemeHelper::globalGuiTextureGroup().getAnimation("UnlockingHomePadlockAnim")));
        tile->addChild(ui::dialogs::anchor({create<UIBox>(_padlocks.back())}));
    }
    const auto counter = themeHelper().styled(create<JackpotCounter>(themeHelper(), _textureGroup, jackpot.coinValue),
                                              UIObjectIDs::JackpotsNowAvailableDialog_JACKPOT_COUNTER_UIBOX);
    _counters.push_back(counter);
    const auto room = with(create<UIBox>(), {counter});
    room->setFixedHeight(COUNTER_ROOM);
    return column(0, {tile, room});
}

void JackpotsNowAvailableDialog::setJackpots(Jackpots jackpots) {
    if (jackpots.empty()) return Log::warn(this, "(setJackpots) Incorrect jackpots");
    // Compares the machines and their order, not the amounts: A, B against B, A or against A alone
    // counts as different. It has to happen before the move below replaces the old list.
    const bool areSame = std::ranges::equal(jackpots, _jackpots, {}, &Jackpot::machineId, &Jackpot::machineId);
    _jackpots = std::move(jackpots);
    if (!areSame) return fillRow();
    // Before initialise has run there are no counters, and the loop does nothing; the row is later
    // built from the stored jackpots.
    for (std::size_t index = 0; index < _counters.size(); ++index) {
        _counters[index]->setCoins(_jackpots[index].coinValue);
    }
}

void JackpotsNowAvailableDialog::tick(double dt) {
    PopupDialog::tick(dt);
    for (const auto& counter : _counters) counter->tick(dt);
    for (const auto& padlock : _padlocks) padlock->tick(dt);
}

}  // namespace client::jackpots::views
