#pragma once
#include <set>

#include "machine/settings/XmlSection.h"

namespace machine::component::anticipation::legacyfreebonus {

// The settings of the legacy controller: its own, over those of the template that it names.
struct AnticipationLegacyFreeBonusSettings {
    // What bonus and free spins each have.
    struct Feature {
        std::set<int> idsOn(int reelId) const;  // all that count as its symbol there

        int symbolId = 0;
        bool isEnabled = true;
        double volume = 1;
        double reelTrigger = 3;
        bool isScattered = true;  // else its symbols count only as a run from the first reel
        bool buildsUp = true;
        std::vector<std::vector<int>> alternativeIds;  // by reel
        std::string viewType;                          // empty: no tracers
        XmlSection viewSettings;
    };

    explicit AnticipationLegacyFreeBonusSettings(const XmlSection& anticipationManager);

    Feature bonus;
    Feature freeSpins;
    double freeSpinsReelReTrigger = -1;                 // -1: as the trigger
    bool bonusOnlyPlaySymbolIfTriggerPossible = false;  // which holds for scatters too
    XmlSection symbolPopViewSettings;
    bool longReelSlowDown = false;
    double delayFinishOffsetTimeIfSymbolOnLastReel = 0;  // seconds from the reply
    double firstDuckSoundReel = 0;
    bool cancelDuckSoundNow = false;
    bool duckSpinMusic = true;
};

}  // namespace machine::component::anticipation::legacyfreebonus
