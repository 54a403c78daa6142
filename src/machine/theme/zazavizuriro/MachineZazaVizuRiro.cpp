/*
 * Configures the generic machine for this theme and supplies its own bonus game, paytable and free
 * spin announcement. The constructor fills one settings object and hands it over whole; the
 * paytable settings and a sound volume wait for the hook that runs after loading. The remaining
 * overrides are factories that the base class calls when it needs the object.
 */
#include "machine/theme/zazavizuriro/MachineZazaVizuRiro.h"

#include "bonus/zazavizuriro/BonusZazaVizuRiro.h"
#include "machine/MachineSounds.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/resultdisplay/SymbolAnimation.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/LineButton.h"
#include "machine/theme/zazavizuriro/AnnounceWildFreeSpinsRetriggerDialog.h"
#include "machine/theme/zazavizuriro/WildPayTableDialog.h"
#include "main/Dialog.h"
#include "main/ui/FontCore.h"

namespace machine::theme::zazavizuriro {

namespace {

constexpr int LETTERS[] = {8, 9, 10, 11};
// On no reel: they pay for any mix of the two heroes, and of the three other pictures.
constexpr int MIXED_HEROES = 13;
// Like the one above, it is left out of the five-in-a-row check and drawn at 0.75 scale in the
// paytable.
constexpr int MIXED_PICTURES = 14;

}  // namespace

MachineZazaVizuRiro::MachineZazaVizuRiro(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachineBase(std::move(themeData)) {
    MachineSettings settings;
    // Indexing creates the entry for each letter, so only the kind is changed and the rest keeps
    // its defaults.
    for (const int id : LETTERS) settings.symbolAnimationOverideLookup[id].kind = SymbolAnimation::TYPE_ROTATING;
    settings.fiveInARowIgnoreSymbolIDs = {MIXED_HEROES, MIXED_PICTURES};
    // The two tall figures; the "manstack" and "girlstack" test spins fill reels with 3 and 4.
    settings.expandingSymbolIDs = {3, 4};
    settings.boundSettings = {-285.15625, -197.265625, 200.1953125, 683.59375};
    settings.styleablePayTableDialog = true;
    settings.symbolWidth = settings.symbolHeight = 128.75;
    settings.reelGap = 1.5625;
    settings.reelOffset = {0, 8};
    settings.minSpinTime = 5.33;
    // Without this flag WildWestSelectComponent::processSpinResult() finds no award, and the
    // choice of sacks never takes place.
    settings.zazaVizuRiroBonus = true;
    settings.freeSpinAnnounceTime = 0.01;
    settings.blinkStaticSymbols = true;
    settings.showLineNumbers = false;
    settings.useWinBracketSounds = true;
    // The settings are moved away here, so any further change has to go above this line or through
    // getMachineSettings().
    setMachineSettings(std::move(settings));
    _bonusScale = 0.95;
}

void MachineZazaVizuRiro::configureSettingsAfterMachineLoad() {
    // The sound may be absent, hence the test before its volume is set.
    if (sounds().takeWin) sounds().takeWin->setVolume(0.5);
    // Resets the paytable settings to their defaults first and then binds the reference, so only
    // the fields set below differ from them.
    auto& table = getMachineSettings().payTableSettings = {};
    table.splitPaytableIndex = 8;
    table.showFreeSpins = false;
    table.addPaytableScaledSymbols = {{MIXED_HEROES, 0.75}, {MIXED_PICTURES, 0.75}};
}

std::shared_ptr<::bonus::BaseBonusGame> MachineZazaVizuRiro::createBonusGame() {
    return create<::bonus::zazavizuriro::BonusZazaVizuRiro>();
}

std::shared_ptr<DisplayDialog> MachineZazaVizuRiro::getPayTableDialog() {
    return create<WildPayTableDialog>(*this);
}

// A first award has come out of its sack.
std::shared_ptr<AnnounceBaseDialog> MachineZazaVizuRiro::getAnnounceFreeSpinsDialog() {
    const SpinResultComponent& result = getSpinResultComponent();
    // Null means that there is nothing to announce: either no free spin has been counted in this
    // round yet, or this spin has won none.
    if (freeSpinsModel().turnFreeSpinCount == 0 || result.getFreeSpins() <= 0) return nullptr;
    return Dialog::open<AnnounceWildFreeSpinsRetriggerDialog>(
        Dialog::Turn::LAST, *this, result.getFreeSpins(),
        base::number::toInt32(result.getRawResult()["fsm"].number(1)));
}

// Side and activity are ignored, so a line's button looks the same in every state that has the
// same colour.
std::shared_ptr<Display2d> MachineZazaVizuRiro::createLineButtonState(int id, std::uint32_t color, bool /*leftSide*/,
                                                                      bool /*active*/) {
    const platform::drawing::GlowFilter outline{.color = 0, .blurX = 1.5, .blurY = 1.5, .strength = 8, .quality = 2};
    return LineButton::create(getMachineTextureGroup(), id,
                              TextStyle(FontCore::arialBlackFont, 14, color, platform::drawing::FilterList{outline}));
}

}  // namespace machine::theme::zazavizuriro
