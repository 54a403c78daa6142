/*
 * Fills the special-symbols page with its four standard boxes: wild, bonus, scatter and prize. The
 * server's machine data and the caller's flag decide which bonus and scatter sentences are used.
 * Every text goes through Core::localString, which is dereferenced unchecked and so must be set
 * before the constructor runs.
 */
#include "machine/settings/paytable/SpecialPayTableSettings.h"

#include "machine/MachineSymbolData.h"
#include "main/Core.h"

namespace machine::settings::paytable {

namespace {

std::string withStressedName(const char* id, const char* token, const char* nameId) {
    ILocalString& local = *Core::localString;
    return local.loadHyperlink(id, local.load(nameId), "#ffb400", false, token);
}

// The flag is tested first, so the server's "anywhere" rule counts only when the outer reels can
// hold BONUS. All three sentences contain {bonus game}, the token that the constructor passes on
// to withStressedName.
const char* bonusRule(const Value& serverMachineData, bool hasBonusOnOuterReels) {
    if (!hasBonusOnOuterReels) {
        return "3 BONUS symbols trigger the {bonus game}. BONUS appears on reels 2, 3 and 4 only.";
    }
    if (serverMachineData["bonusRules"]["anywhere"].toBool()) {
        return "3 or more BONUS symbols in any position triggers the {bonus game}.";
    }
    return "3 or more BONUS symbols anywhere on the same active pay line activates the {bonus game}.";
}

std::string scatterRule(const Value& serverMachineData) {
    const std::string rule = withStressedName(
        "3 or more SCATTER symbols in any position trigger {free spins}. Free spins can be retriggered.",
        "{free spins}", "FREE SPINS");
    // A multiplier of 1 or less adds no sentence; 3 appends the one about line wins, after a
    // space.
    const std::int64_t multiplier = serverMachineData["scatterRules"]["multiplier"].whole();
    if (multiplier <= 1) return rule;
    return rule + " " +
           Core::localString->loadNumber("Their line wins pay {number}X.", static_cast<double>(multiplier));
}

}  // namespace

// The order of the calls is the order on the page: wild and bonus take the top row, scatter and
// prize go below.
SpecialPayTableSettings::SpecialPayTableSettings(const Value& serverMachineData, bool hasBonusOnOuterReels)
    : prizeString(Core::localString->load(
          "Appears on reel 5 only. Awards a collectible prize. Collect them all for a reward!")) {
    // Translates the title itself, but expects a description that is already translated.
    const auto addBox = [this](int symbolId, const char* title, std::string description) {
        specialSymbolInfoBoxes.push_back({symbolId, Core::localString->load(title), std::move(description), {}});
    };
    addBox(MachineSymbolData::SRV_ID_WILD, "WILD",
           Core::localString->load("Substitutes for all symbols except SCATTER and BONUS symbols."));
    addBox(MachineSymbolData::SRV_ID_BONUS, "BONUS",
           withStressedName(bonusRule(serverMachineData, hasBonusOnOuterReels), "{bonus game}", "BONUS GAME"));
    addBox(MachineSymbolData::SRV_ID_SCATTER, "SCATTER", scatterRule(serverMachineData));
    addBox(MachineSymbolData::SRV_ID_PRIZE, "PRIZE", prizeString);
}

}  // namespace machine::settings::paytable
