/*
 * Reads the settings of the bonus and the free spins from XML, with a template's values beneath
 * the group's own. readFeature reads what both share, under names built from a prefix; the
 * constructor then adjusts the view types and adds what concerns one feature or the whole
 * controller. That order matters, since assigning the result of readFeature replaces the whole
 * feature.
 */
#include "machine/component/anticipation/legacyfreebonus/AnticipationLegacyFreeBonusSettings.h"

#include "machine/MachineSymbolData.h"

namespace machine::component::anticipation::legacyfreebonus {

namespace {

constexpr XMLComponentTemplate TEMPLATES[] = {{"Template3Reel", R"(
<AnticipationLegacyFreeBonusComponent>
  <settings>
    <bonusAntEnabled>false</bonusAntEnabled>
    <freeSpinsPlayBuildUpSnd>true</freeSpinsPlayBuildUpSnd>
    <freeSpinsAntEnabled>true</freeSpinsAntEnabled>
    <freeSpinsScatterArrangement>false</freeSpinsScatterArrangement>
    <longReelSlowDown>true</longReelSlowDown>
    <freeSpinsReelBasicViewSettings>
      <flashSymbolAnimation>true</flashSymbolAnimation>
      <loopFrameName>ReelAnticipationScatter_start</loopFrameName>
      <reelGroupAnimationMode>3</reelGroupAnimationMode>
      <delayGroupAnimationFinishTime>.5</delayGroupAnimationFinishTime>
    </freeSpinsReelBasicViewSettings>
  </settings>
</AnticipationLegacyFreeBonusComponent>)"}};

AnticipationLegacyFreeBonusSettings::Feature readFeature(const XmlSection& xml, const std::string& prefix,
                                                         int symbolId) {
    // The prefix makes the element names: "bonus" and "ReelTrigger" give bonusReelTrigger.
    // buildsUp is not read here, so for the bonus it stays true.
    AnticipationLegacyFreeBonusSettings::Feature feature{.symbolId = symbolId};
    feature.isEnabled = xml[prefix + "AntEnabled"].flag(true);
    xml[prefix + "AntVolume"].readFinite(feature.volume);
    xml[prefix + "ReelTrigger"].readFinite(feature.reelTrigger);
    feature.isScattered = xml[prefix + "ScatterArrangement"].flag(true);
    // The position decides the reel: the first reelSymbolIDs is for reel 0, the second for reel 1.
    // A reel without alternatives therefore needs an empty element if a later reel has some.
    for (const XmlSection& reel : xml[prefix + "AntAlternativeReelIDSearchLookup"].children("reelSymbolIDs")) {
        feature.alternativeIds.push_back(reel.integers());
    }
    feature.viewSettings = xml[prefix + "ReelBasicViewSettings"];
    if (feature.viewSettings) feature.viewType = "BASIC";
    return feature;
}

}  // namespace

std::set<int> AnticipationLegacyFreeBonusSettings::Feature::idsOn(int reelId) const {
    std::set<int> ids{symbolId};
    // Alternatives join the main symbol and do not replace it. With an empty list for reel 0 and
    // 12 for reel 1, reel 1 counts symbolId and 12, while reel 0 and reels past the end count
    // symbolId alone. reelId must be 0 or more.
    if (reelId < std::ssize(alternativeIds)) ids.insert(alternativeIds[reelId].begin(), alternativeIds[reelId].end());
    return ids;
}

AnticipationLegacyFreeBonusSettings::AnticipationLegacyFreeBonusSettings(const XmlSection& anticipationManager) {
    const XmlSection group = anticipationManager["Groups"]["AnticipationLegacyFreeBonusComponent"];
    const XmlSection xml = group.overridingTemplate(TEMPLATES, "settings")["settings"];

    bonus = readFeature(xml, "bonus", MachineSymbolData::SRV_ID_BONUS);
    // BASIC, or no such element, keeps what readFeature chose, which is empty without view
    // settings. BULLET does not depend on them, and any other text turns the tracers off.
    if (const std::string type = xml["bonusStackViewType"].text("BASIC"); type != "BASIC") {
        bonus.viewType = type == "BULLET" ? type : "";
    }
    freeSpins = readFeature(xml, "freeSpins", MachineSymbolData::SRV_ID_SCATTER);
    if (xml["freeSpinsDiamondViewSettings"]) freeSpins.viewType = "DIAMOND";
    // The manager's element wins; the group's is only the fallback.
    freeSpins.buildsUp = anticipationManager["freeSpinsPlayBuildUpSnd"].flag(xml["freeSpinsPlayBuildUpSnd"].flag());

    xml["freeSpinsReelReTrigger"].readFinite(freeSpinsReelReTrigger);
    bonusOnlyPlaySymbolIfTriggerPossible = xml["bonusOnlyPlaySymbolIfTriggerPossible"].flag();
    symbolPopViewSettings = xml["symbolPopViewSettings"];
    longReelSlowDown = xml["longReelSlowDown"].flag();
    xml["delayFinishOffsetTimeIfSymbolOnLastReel"].readFinite(delayFinishOffsetTimeIfSymbolOnLastReel);
    xml["firstDuckSoundReel"].readFinite(firstDuckSoundReel);
    cancelDuckSoundNow = xml["cancelDuckSoundNow"].flag();
    duckSpinMusic = xml["DuckSpinMusicForFreeSpinsAnt"].flag(true);
}

}  // namespace machine::component::anticipation::legacyfreebonus
