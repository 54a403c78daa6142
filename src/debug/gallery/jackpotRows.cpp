/*
 * Builds the gallery rows for the jackpot dialogs. The samples pair made-up amounts with real
 * machines, which MachinesModel supplies when a row runs, so what appears depends on the machines
 * this player can play.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/common/machines/MachinesModel.h"
#include "main/jackpots/JackpotDialogs.h"

namespace debug::gallery {

namespace {

// Needs 64 bits, as it is beyond the range of a 32-bit integer.
constexpr std::int64_t WIN = 9'999'999'999;  // as long as it gets

void openNowAvailable() {
    Jackpots jackpots;
    for (const auto& machine : Core::injector->getInstance<MachinesModel>().playableMachineThemeDatas()) {
        // Takes the first three machines and passes over the rest. With fewer machines the list is
        // shorter, and with none the dialog opens on an empty list.
        if (jackpots.size() < 3) jackpots.push_back({.machineId = machine->getIdName(), .coinValue = WIN});
    }
    Dialog::openJackpotsNowAvailableDialog(jackpots);
}

void openShares() {
    const auto machines = Core::injector->getInstance<MachinesModel>().playableMachineThemeDatas();
    std::size_t place = 0;
    // Opens 12,345 coins with machine 0 and 50,000,000 with machine 1, so at least two playable
    // machines are needed for at().
    for (const std::int64_t coins : {12'345, 50'000'000}) {
        Dialog::openJackpotsShareDialog(coins, machines.at(place++)->getIdName());
    }
}

}  // namespace

GalleryRows jackpotRows() {
    return {
        {"JackpotDeactivatedDialog", [] { Dialog::openJackpotDeactivatedDialog(); }},
        {"JackpotsNowAvailableDialog", openNowAvailable},
        {"JackpotsWinShareDialog", openShares},
        {"JackpotWinDialog",
         [] {
             // The small amount is spelled as std::int64_t because a braced list in a loop needs
             // one type, and WIN already has that one.
             for (const std::int64_t coins : {std::int64_t{1234}, WIN}) Dialog::openTreasureChestDialog(coins);
         }},
    };
}

}  // namespace debug::gallery
