/*
 * Reads the prize packs from the start-up configuration, finds them by machine, tier and number of
 * prizes, and announces the prizes that a purchase's reply names. A late purchase first opens a
 * dialog that tells of the delay, and the announcement follows once that has closed.
 */
#include "main/common/purchasing/managers/MysteryPrizePackManager.h"

#include "main/common/purchasing/managers/OutstandingPaymentCompletedDialog.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/buycredit/AnnounceBuyPrizesDialog.h"

namespace client::common::purchasing::managers {

namespace {

constexpr int DEFAULT_MACHINE = 66;
constexpr DelayedGoods MYSTERY_PACK{"A mystery prize pack purchase from {number} day ago was delayed.", "", "Collect"};

}  // namespace

void MysteryPrizePackManager::reset(const Value& vars) {
    // Emptied first, so that a second configuration replaces the packs rather than adding to them.
    _packs.clear();
    for (const Value& record : vars["prizePackIAPs"].items()) {
        _packs.push_back(std::make_shared<MysteryPPPricePointData>(record));
    }
}

MysteryPack MysteryPrizePackManager::getMPPIAppPP(int machineId, int tier, int prizes) const {
    for (const MysteryPack& pack : getMPPIAppPPForMachine(machineId, tier)) {
        // If several packs match, the first in the configuration's order is taken.
        if (pack->prizes == prizes) return pack;
    }
    return nullptr;
}

std::vector<MysteryPack> MysteryPrizePackManager::getMPPIAppPPForMachine(int machineId, int tier) const {
    std::vector<MysteryPack> packs;
    std::ranges::copy_if(_packs, std::back_inserter(packs),
                         [&](const MysteryPack& pack) { return pack->machineId == machineId && pack->tier == tier; });
    return packs;
}

MysteryPack MysteryPrizePackManager::loadDfltMPPPricePointData(int tier, int prizes) const {
    return getMPPIAppPP(DEFAULT_MACHINE, tier, prizes);
}

void MysteryPrizePackPayout::doPayout(const Value& reply) {
    Dialog::openAnnounceBuyPrizes(data::toInt(reply["machineId"]), data::toInt(reply["addedPrizes"]), true);
}

void MysteryPrizePackPayout::handleDelayedPayout(const Value& reply, Milliseconds transactionTimeMs) {
    const auto dialog =
        Dialog::open<OutstandingPaymentCompletedDialog>(Dialog::Turn::LAST, MYSTERY_PACK, 0, transactionTimeMs);
    // The reply is captured by value because the dialog closes after this call has returned. A
    // temporary payout will do, since it keeps no state.
    dialog->signalPostClose.add(dialog.get(), [reply] { MysteryPrizePackPayout().doPayout(reply); });
}

}  // namespace client::common::purchasing::managers
