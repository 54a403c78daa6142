/*
 * Loads sounds through BonusResources and keeps them by name for a screen to play. Looping ones
 * are also listed apart, so that stopLoops() can end them without knowing their names.
 */
#include "bonus/SoundTable.h"

#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"

namespace bonus {

std::shared_ptr<SoundItem> SoundTable::loadItem(BonusResources& resources, const Row& row) {
    SoundEngine& engine = row.isMusic ? static_cast<SoundEngine&>(*Core::musicEngine) : *Core::sfxEngine;
    return resources.loadSound(engine, "bonus/" + row.name + ".somesfx", row.volume, row.playCount);
}

void SoundTable::load(BonusResources& resources, const std::vector<Row>& rows) {
    for (const Row& row : rows) {
        // A repeated name replaces the entry in _items, while _loops keeps both looping items, so
        // stopLoops() still reaches the earlier one.
        const auto item = _items[row.name] = loadItem(resources, row);
        if (row.playCount == LOOP) _loops.push_back(item);
    }
}

void SoundTable::stopLoops() const {
    for (const auto& loop : _loops) loop->stop();
}

SoundItem& SoundTable::operator[](std::string_view name) const {
    const auto found = _items.find(name);
    if (found == _items.end()) throw base::Error("No bonus sound was loaded as " + std::string(name));
    return *found->second;
}

}  // namespace bonus
