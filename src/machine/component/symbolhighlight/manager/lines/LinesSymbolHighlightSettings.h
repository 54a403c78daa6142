#pragma once
#include "machine/Forward.h"
#include "machine/component/symbolhighlight/ISymbolHighlightSettings.h"

namespace machine::component::symbolhighlight::manager::lines {

// What is drawn of a single winning line.
enum class HighlightTypes {
    LINES,  // all of it
    BOXES,  // boxes around its symbols, and the line between them
    NONE,
};

// How a machine that highlights by lines draws them, as its XML has it.
class LinesSymbolHighlightSettings : public ISymbolHighlightSettings {
public:
    std::string_view getMode() const override { return SymbolHighlightModes::LINES; }
    void setXmlSettings(const XmlSection& xml);

    bool linesVisible = true;
    bool linesOnTop = true;  // else behind the reels' symbols
    HighlightTypes highlightType = HighlightTypes::BOXES;

    // When all lines show at once
    bool showYellowBoxes = false;  // in place of the lines
    bool animateOnShowAll = false;
};

}  // namespace machine::component::symbolhighlight::manager::lines
