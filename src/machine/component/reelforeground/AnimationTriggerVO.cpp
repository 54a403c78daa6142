/*
 * Turns trigger elements of the configuration into plain values, with defaults for optional ones
 * and an error for a faulty library item. A trigger can then tell whether it suits the machine's
 * current states and pick one of its items at random.
 */
#include "machine/component/reelforeground/AnimationTriggerVO.h"

#include "base/Random.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::reelforeground {

namespace {

// A value that is missing or not finite becomes 1: full alpha, natural size, one second.
double tweenValue(const XmlSection& tween, const char* name) {
    const double value = tween.attribute(name).number(1);
    return std::isfinite(value) ? value : 1;
}

}  // namespace

LibraryItemVO::LibraryItemVO(const XmlSection& xml)
    : id(xml.attribute("id").text()),
      frameStartLabel(xml["frameStartLabel"].text()),
      loopNumber(xml["loopNumber"].integer(1)) {
    if (frameStartLabel.empty()) throw base::Error("frameStartLabel must be defined");
    if (id.empty()) throw base::Error("id must be defined");
}

AnimationTriggerTweenVO::AnimationTriggerTweenVO(const XmlSection& xml)
    : fromAlpha(tweenValue(xml, "fromAlpha")),
      toAlpha(tweenValue(xml, "toAlpha")),
      fromScale(tweenValue(xml, "fromScale")),
      toScale(tweenValue(xml, "toScale")),
      time(tweenValue(xml, "time")) {}

AnimationTriggerVO::AnimationTriggerVO(const XmlSection& xml)
    : id(xml.attribute("id").text()),
      blockStates(xml.attribute("blockStates").text()),
      requiredState(xml.attribute("requiredState").text()) {
    for (const XmlSection& item : xml["libraryitems"].children("libraryItem")) libraryItems.emplace_back(item);
    if (const XmlSection tween = xml["transition"]["destroyLibraryItemTween"]) destroyLibraryItemTween.emplace(tween);
    if (const XmlSection tween = xml["transition"]["createLibraryItemTween"]) createLibraryItemTween.emplace(tween);
}

// State names are searched as substrings, in the alphabetical order of the map, and the first
// active hit decides. With "bonus" and "free" active, "bonus" required and "free" blocked, "bonus"
// comes first and the trigger runs. Without a hit it runs too.
bool AnimationTriggerVO::canRunMachineState(const States& states) const {
    for (const auto& [state, isActive] : states) {
        if (!isActive) continue;
        if (blockStates.find(state) != std::string::npos) return false;
        if (requiredState.find(state) != std::string::npos) return true;
    }
    return true;
}

const LibraryItemVO* AnimationTriggerVO::getRandomLibraryItem() const {
    if (libraryItems.empty()) return nullptr;
    // Points into libraryItems, so it is valid only as long as this trigger stays in place.
    return &base::randomOf(libraryItems);
}

}  // namespace machine::component::reelforeground
