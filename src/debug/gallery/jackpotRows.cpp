#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/common/machines/MachinesModel.h"
#include "main/jackpots/JackpotDialogs.h"

namespace debug::gallery {

namespace {

constexpr std::int64_t WIN = 9'999'999'999;  // as long as it gets

void openNowAvailable() {
    Jackpots jackpots;
    for (const auto& machine : Core::injector->getInstance<MachinesModel>().playableMachineThemeDatas()) {
        if (jackpots.size() < 3) jackpots.push_back({.machineId = machine->getIdName(), .coinValue = WIN});
    }
    Dialog::openJackpotsNowAvailableDialog(jackpots);
}

}  // namespace

GalleryRows jackpotRows() {
    return {
        {"JackpotDeactivatedDialog", [] { Dialog::openJackpotDeactivatedDialog(); }},
        {"JackpotsNowAvailableDialog", openNowAvailable},
        {"JackpotsWinShareDialog", [] { Dialog::openJackpotsShareDialog(WIN, "floral"); }},
        {"JackpotWinDialog", [] { Dialog::openTreasureChestDialog(WIN); }},
    };
}

}  // namespace debug::gallery
