/*
 * Fills the settings for highlighting by lines from a machine's XML, handing each flag its present
 * value as the fallback.
 */
#include "machine/component/symbolhighlight/manager/lines/LinesSymbolHighlightSettings.h"

#include "machine/settings/XmlSection.h"

namespace machine::component::symbolhighlight::manager::lines {

namespace {

HighlightTypes highlightTypeNamed(std::string_view name) {
    if (name == "HighlightTypes_BOXES") return HighlightTypes::BOXES;
    if (name == "HighlightTypes_NONE") return HighlightTypes::NONE;
    return HighlightTypes::LINES;
}

}  // namespace

void LinesSymbolHighlightSettings::setXmlSettings(const XmlSection& xml) {
    linesVisible = xml["linesVisible"].flag(linesVisible);
    showYellowBoxes = xml["showYellowBoxes"].flag(showYellowBoxes);
    linesOnTop = xml["linesOnTop"].flag(linesOnTop);
    animateOnShowAll = xml["animateOnShowAll"].flag(animateOnShowAll);
    // Without this element the type stays as it was, BOXES by default, while a name that is not
    // recognised gives LINES.
    if (const XmlSection type = xml["highlightType"]) highlightType = highlightTypeNamed(type.text());
}

}  // namespace machine::component::symbolhighlight::manager::lines
