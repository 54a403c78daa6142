#include "machine/component/questPrizeDispense/QuestPrizeDispenseComponent.h"

#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Gui.h"

namespace machine::component::questPrizeDispense {

namespace {

constexpr Point SPAWN_POINT{600, 190};  // on the screen: about the middle of the last reel

}  // namespace

void QuestPrizeDispenseComponent::setup() {
    _reels.signalAllReelsComplete.add(this, &QuestPrizeDispenseComponent::allReelsCompleteH);
}

void QuestPrizeDispenseComponent::allReelsCompleteH() {
    std::vector<fountain::PrizeSymbolVO> stickers;
    for (const int id : _spinResult.getStickerIds()) {
        // One that the library lacks has no picture.
        const StickerLibraryItemVO* const entry = _quests.getLibraryStickerById(std::to_string(id));
        if (entry) stickers.push_back({entry->id, entry->type, SPAWN_POINT.x, SPAWN_POINT.y});
    }
    if (!stickers.empty()) Gui::fountainOverlay->spawnNewPrizeSet(std::move(stickers));
}

}  // namespace machine::component::questPrizeDispense
