/*
 * Builds the settings of one mode from its XML, taking a child section from the default mode where
 * the mode has none. The fallback works by whole sections: a mode with its own Symbols that leaves
 * out firstDuckSoundReel gets the field's initial 2, not the default mode's number.
 */
#include "machine/component/anticipation/standardgeneral/AnticipationSetting.h"

#include "machine/component/anticipation/standardgeneral/calculator/LinesCalculator.h"
#include "machine/component/anticipation/standardgeneral/calculator/ScatterCalculator.h"

namespace machine::component::anticipation::standardgeneral {

AnticipationSetting::AnticipationSetting(const XmlSection& mode, const XmlSection& defaultMode,
                                         const MachineLineList& lines)
    : name(mode.attribute("name").text()) {
    const auto section = [&](const char* child) { return mode[child] ? mode[child] : defaultMode[child]; };

    // The class follows the default mode, while the parameters may come from the mode itself, so a
    // mode's own section has to suit the default's type. Without a type attribute the choice is
    // lines.
    if (defaultMode["Calcultor"].attribute("type").text("lines") == "lines") {
        calculator = std::make_unique<calculator::LinesCalculator>(section("Calcultor"), lines);
    } else {
        calculator = std::make_unique<calculator::ScatterCalculator>(section("Calcultor"));
    }

    const XmlSection symbols = section("Symbols");
    buildUpSound = symbols["buildUpSound"].text();
    firstDuckSoundReel = symbols["firstDuckSoundReel"].integer(firstDuckSoundReel);
    // Without text the optional stays unset, which a reader can tell apart from a set with nothing
    // in it.
    if (const XmlSection ids = symbols["RestrictLandingSoundIDs"]; !ids.text().empty()) {
        restrictLandingSoundIds = readSymbolIds(ids);
    }
    symbols["delayFinishOffsetTimeIfSymbolOnLastReel"].readFinite(delayFinishOffsetTimeIfSymbolOnLastReel);

    const XmlSection reels = section("Reels");
    pace.longReelSlowDown = reels["longReelSlowDown"].flag();
    reels["bumpDelay"].readFinite(pace.bumpDelay);
    reels["buildUpSoundBumpDelay"].readFinite(pace.buildUpSoundBumpDelay);
    reels["buildUpSoundStackBumpDelay"].readFinite(pace.buildUpSoundStackBumpDelay);
}

}  // namespace machine::component::anticipation::standardgeneral
