/*
 * Loads the sound effects of the circus stages when it is built and offers them as constant
 * members. Each one is fetched by its own initialiser through load, which uses the resources given
 * to the constructor.
 */
#pragma once
#include "bonus/SoundTable.h"

namespace bonus::circus::ui::screens::game {

// The effects that the three stages share.
class GameItemSfx {
    using Sound = const std::shared_ptr<SoundItem>;

    Sound load(const std::string& name, double volume = 1) { return SoundTable::loadItem(_resources, {name, volume}); }

    // Has to stay above the sounds: members are initialised in the order of their declaration, and
    // each load reads this reference.
    BonusResources& _resources;

public:
    explicit GameItemSfx(BonusResources& resources) : _resources(resources) {}

    Sound highSfx = load("ToughManHighS", 4);
    Sound mediumSfx = load("ToughManMediumS", 4);
    Sound lowSfx = load("ToughManLowS", 4);
    Sound gongSfx = load("DingS");
    Sound toughmanGruntSfx = load("ToughManGruntS", 4);
    Sound hammerDownSfx = load("knifewhosh1");
    Sound axImpactWoodSfx = load("AxImpactWood");
    Sound puckUpSfx = load("puckup1");
    Sound clownHitSfx = load("ClownHit");
    Sound clownGruntSfx = load("ClownGruntS");
    // Three, so that one rings on while the next begins.
    const std::array<std::shared_ptr<SoundItem>, 3> wheelClicks{load("wheeltick", 5), load("wheeltick", 5),
                                                                load("wheeltick", 5)};
    Sound circusMasterPickS = load("CircusMasterPickS");
    Sound cheer1 = load("Cheer1");
    Sound cheer2 = load("Cheer2");
    Sound highStrikerClownSfx = load("HighStrikerClownS", 4);
};

}  // namespace bonus::circus::ui::screens::game
