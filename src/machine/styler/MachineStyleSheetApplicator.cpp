/*
 * Picks the style sheet's element for the snapped shape of the screen and writes its numbers into
 * the machine's safe zone. Then it moves the title and has the display resize, in that order. What
 * the element leaves out keeps the value in force when the sheet is applied.
 */
#include "machine/styler/MachineStyleSheetApplicator.h"

#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/settings/MachineSettings.h"

namespace machine::styler {

namespace {

// By DesignViewSafeZone::Ratio. 3:2 has none of its own.
constexpr const char* ELEMENT_IDS[] = {
    "ASPECT_RATIO_16_9", "ASPECT_RATIO_16_10", "ASPECT_RATIO_16_10", "ASPECT_RATIO_4_3", "ASPECT_RATIO_WEB",
};

}  // namespace

void MachineStyleSheetApplicator::applyStyles(const zel::styling::StyleSheet& styles) const {
    Log::debug(this, "Applying styles..");
    const DesignViewSafeZone::Ratio ratio = DesignViewSafeZone::getSnappedDesignRatioConstant();
    // The ratio is the index into ELEMENT_IDS, so that table must follow the enum's order. A sheet
    // without the element leaves settings, title and display as they are.
    const auto* element = styles.getElementByID(ELEMENT_IDS[ratio]);
    if (!element) return;
    const Value& style = element->properties;
    // Here 0 means "keep", whereas topWithLogo, topWithNoLogo and bottom accept 0 as a value.
    const auto unlessZero = [&](const char* key, double kept) {
        const double value = style[key].number();
        return value != 0 ? value : kept;
    };

    // A copy is needed: the next assignment replaces the whole zone, while adjust still takes its
    // fallbacks from the old boundList.
    const DesignViewSafeZone before = _settings.boundSettings;
    _settings.boundSettings = {style["topWithLogo"].number(before.topWithLogo),
                               style["topWithNoLogo"].number(before.topWithNoLogo),
                               style["bottom"].number(before.bottom), unlessZero("width", before.width)};
    _settings.boundSettings.adjust(ratio, unlessZero("scaleAdjustment", before.boundList[ratio].scaleAdjustment),
                                   unlessZero("verticalAdjustment", before.boundList[ratio].verticalAdjustment));
    placeTitle(style);
    _display.resizeH();
}

// Needs both keys; one alone changes nothing.
void MachineStyleSheetApplicator::placeTitle(const Value& style) const {
    const auto& title = _background.getTitle();
    if (!title || !style.has("titleOffsetPositionV") || !style.has("titleScale")) return;
    const double scale = style["titleScale"].number(1);
    title->setPosition(0, style["titleOffsetPositionV"].number());
    title->setScale(scale, scale);
}

}  // namespace machine::styler
