/*
 * Makes the prizes, stickers and boxes that share the overlay with the coins, and puts each into
 * the list that decides how it is treated. Sets call back into spawnPrize() and spawnNewPrize()
 * for each thing they throw.
 */
#include "machine/fountain/MachineFountainCollectionPrize.h"
#include "machine/fountain/MachineFountainNewPrize.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Gui.h"

namespace machine::fountain {

MachineFountainOverlay::SpawnSet MachineFountainOverlay::spawnPrizeSet(std::vector<MachinePrizeSymbol> prizes) {
    // tick() sweeps the set out of _spawnSets once it has reported, and from then on the overlay
    // no longer keeps it alive.
    return _spawnSets.emplace_back(create<MachineFountainPrizeSpawnSet>(*this, std::move(prizes)));
}

MachineFountainOverlay::SpawnSet MachineFountainOverlay::spawnNewPrizeSet(std::vector<PrizeSymbolVO> stickers) {
    return _spawnSets.emplace_back(create<MachineFountainNewPrizeSpawnSet>(*this, std::move(stickers)));
}

std::shared_ptr<HomingItem> MachineFountainOverlay::spawnPrize(const MachinePrizeSymbol& symbol) {
    const auto screen = prizeScreen();
    const auto texture = screen ? screen->getStaticSymbolTexture(symbol.symbolId) : nullptr;
    // Without a screen in front or a picture of the symbol there is nothing to throw, so the award
    // can't wait for an arrival.
    if (!texture) {
        MachineFountainCollectionPrize::award(symbol);
        return nullptr;
    }
    const auto prize = create<MachineFountainCollectionPrize>(*this, _world, _prizeBackground, texture, symbol);
    _display->addChild(prize->getDisplay());
    _itemList.push_back(prize);
    return prize;
}

std::shared_ptr<HomingItem> MachineFountainOverlay::spawnNewPrize(const PrizeSymbolVO& sticker) {
    const TextureGroup& gui = *Gui::guiTextureGroup;
    // The type names the background and the id the picture: "gold" and "7" give "stickers.gold"
    // and "stickers.7".
    const auto prize = create<MachineFountainNewPrize>(*this, _world, gui.getTextureId("stickers." + sticker.prizeType),
                                                       gui.getTextureId("stickers." + sticker.prizeId),
                                                       Point{sticker.spawnX, sticker.spawnY});
    _display->addChild(prize->getDisplay());
    // Kept out of _itemList, so stickers don't hold up the end of the count-up.
    _newPrizeList.push_back(prize);
    return prize;
}

void MachineFountainOverlay::sendStickersHome() {
    for (const auto& sticker : Items(_newPrizeList)) sticker->sendToDestination();
}

std::shared_ptr<MachineFountainPrizeBox> MachineFountainOverlay::spawnPrizeBox(const std::string& chestType) {
    const auto box = create<MachineFountainPrizeBox>(*this, Gui::guiTextureGroup->getTextureId("chests." + chestType));
    // Shown in the HUD's overlay, so setVisible() doesn't hide the box; being in _itemList, it
    // still delays the end of the count-up.
    Gui::hudPanelOverlay->getContainer()->addChild(box->getDisplay());
    _itemList.push_back(box);
    return box;
}

}  // namespace machine::fountain
