#pragma once
#include "machine/DesignViewSafeZone.h"
#include "machine/component/audio/JumpPoints.h"
#include "machine/component/spinmusic/LegacySpinMusicComponentSettings.h"
#include "machine/settings/FreeSpinSettings.h"
#include "machine/settings/paytable/PayTableSettings.h"

namespace machine::settings {

// The fixed settings of a machine: these defaults, then its theme's values, then those of its configuration. Lengths
// are design units from the machine's centre, y downwards; times are seconds.
class MachineSettings {
public:
    struct SymbolAnimation {
        std::string kind;  // "ROTATING", "BLINKABLE"
        Value parameters;
    };

    void setXmlSettings(const XmlSection& generalSettings);

    // From the centre of the reels: the left or top edge of a cell, or its centre.
    double getSymbolX(int reelId, bool centered = false) const;
    double getSymbolY(int rowId, bool centered = false) const;
    double getReelWidth() const { return symbolWidth * reelCount + reelGap * (reelCount - 1); }
    double getReelHeight() const { return symbolHeight * rowCount + symbolGap * (rowCount - 1); }

    // The grid
    int reelCount = 5;
    int rowCount = 3;
    double symbolWidth = 120;
    double symbolHeight = 120;
    double symbolGap = 0;  // between rows
    double reelGap = 6;
    Point reelOffset;
    DesignViewSafeZone boundSettings{-314, -242, 138, 738};

    // Pay lines and their buttons
    bool showLineNumbers = true;
    Point leftLinePoint;  // the first button of each column
    Point rightLinePoint;
    double leftLineGap = 24;
    double rightLineGap = 24;
    double lineStartInsetLeft = 0;
    double lineStartInsetRight = 0;
    double lineEndInset = 50;

    // The reels
    double minSpinTime = 4.906;
    double bumpTime = 0.5;
    int minimumVisibleBuffer = 1;  // symbols below the visible rows; one more stands above them
    int minimumVisibleBufferFreeSpins = 1;
    std::vector<int> reelStartPositions;          // empty: by chance
    std::vector<int> reelStartPositionsAvoidIds;  // not to be seen at such a start
    bool disableReelMask = false;
    bool useSymbolTopHack = false;  // symbols are cut at the window's edge
    bool useSymbolBottomHack = false;
    std::set<int> useSymbolSideHackDictionary;  // symbols drawn with the side correction; never the wild
    std::optional<std::vector<int>> bottomHackSymbols;
    bool hasReflections = false;  // this and the next three: given names, which nobody reads
    double reflectionOffset = 6;
    double reflectionXScale = 0.03;
    double reflectionAlpha = 0.2;

    // Wins
    bool blinkStaticSymbols = false;
    std::map<int, SymbolAnimation> symbolAnimationOverideLookup;
    std::set<int> fiveInARowIgnoreSymbolIDs;
    std::optional<std::set<int>> fiveInARowShareLimitSymbolIDs;  // only these may be shared
    bool useWinBracketSounds = false;
    component::audio::JumpPoints takeWinAudioJumpPoints;
    component::spinmusic::LegacySpinMusicComponentSettings legacySpinMusicComponentSettings;

    // Free spins
    FreeSpinSettings freeSpinSettings;
    double freeSpinAnnounceTime = 2;
    double freeSpinCycleTimeDelay = 2;       // before the next one, after a win
    double freeSpinCycleNoWinTimeDelay = 0;  // and after a loss; 0: half of that
    bool freeSpinsBackground = false;
    bool freeSpinsForeground = false;

    // Other features
    std::vector<int> expandingSymbolIDs;
    int animateReellSymbolId = 0;
    bool animateReelSymbolDuringSpin = false;
    double mysterySymbolFinishBuffer = 0.75;
    double mysterySymbolRevealSoundVolume = 1;
    bool zazaVizuRiroBonus = false;  // a choice of three follows a trigger

    // The bonus game
    double verticalBgBonusOffset = 20;
    double horizontalBgBonusOffset = 0;
    double verticalBonusOffset = 0;
    bool lockBonusToMachineBg = false;
    bool useStandardMasterForBonusBg = true;
    bool useStandardDynamicMasterForBonusBg = false;

    // A theme may state these, too. Nothing depends on them.
    double symbolCount = 12;
    double groupLevelupsThreshold = 2;
    bool lockedFreeSpinEnabled = false;
    bool useMasterMaskForReels = false;

    // Around the machine
    bool hudComponentEnabled = false;
    bool styleablePayTableDialog = false;
    paytable::PayTableSettings payTableSettings;  // filled once the machine has loaded
};

}  // namespace machine::settings
