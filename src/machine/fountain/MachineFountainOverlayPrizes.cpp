#include "machine/fountain/MachineFountainCollectionPrize.h"
#include "machine/fountain/MachineFountainNewPrize.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Gui.h"

namespace machine::fountain {

namespace {

using SetEntry = MachineFountainPrizeSpawnSet::Entry;
using Pace = MachineFountainPrizeSpawnSet::Pace;

}  // namespace

MachineFountainOverlay::SpawnSet MachineFountainOverlay::spawnPrizeSet(const std::vector<MachinePrizeSymbol>& prizes,
                                                                       bool spawnDelay) {
    std::vector<SetEntry> entries;
    for (const MachinePrizeSymbol& symbol : prizes) {
        entries.push_back({.spawn = [this, symbol] { return spawnPrize(symbol); },
                           .award = [symbol] { MachineFountainCollectionPrize::award(symbol); }});
    }
    const Pace pace = spawnDelay ? Pace::ONE_BY_ONE : Pace::AT_ONCE;
    return _spawnSets.emplace_back(create<MachineFountainPrizeSpawnSet>(std::move(entries), pace));
}

MachineFountainOverlay::SpawnSet MachineFountainOverlay::spawnNewPrizeSet(const std::vector<PrizeSymbolVO>& prizes,
                                                                          bool spawnDelay) {
    std::vector<SetEntry> entries;
    for (const PrizeSymbolVO& sticker : prizes) {
        entries.push_back({.spawn = [this, sticker] { return spawnNewPrize(sticker); }});
    }
    const Pace pace = spawnDelay ? Pace::AT_ONCE_REPORTED : Pace::AT_ONCE;
    return _spawnSets.emplace_back(create<MachineFountainPrizeSpawnSet>(std::move(entries), pace));
}

std::shared_ptr<HomingItem> MachineFountainOverlay::spawnPrize(const MachinePrizeSymbol& symbol) {
    const auto screen = prizeScreen();
    const auto texture = screen ? screen->getStaticSymbolTexture(symbol.symbolId) : nullptr;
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
    const auto prize = create<MachineFountainNewPrize>(*this, _world, gui.getTextureId("stickers." + sticker.prizeType),
                                                       gui.getTextureId("stickers." + sticker.prizeId),
                                                       Point{sticker.spawnX, sticker.spawnY});
    _display->addChild(prize->getDisplay());
    _newPrizeList.push_back(prize);
    return prize;
}

std::shared_ptr<MachineFountainPrizeBox> MachineFountainOverlay::spawnPrizeBox(const std::string& chestType) {
    const auto box = create<MachineFountainPrizeBox>(*this, Gui::guiTextureGroup->getTextureId("chests." + chestType));
    Gui::hudPanelOverlay->getContainer()->addChild(box->getDisplay());
    _itemList.push_back(box);
    return box;
}

}  // namespace machine::fountain
