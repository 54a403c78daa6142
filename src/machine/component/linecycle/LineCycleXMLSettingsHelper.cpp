/*
 * Merges the machine's line cycle section with its template, hands it to the cycle settings, and
 * then settles the highlight mode.
 */
#include "machine/component/linecycle/LineCycleXMLSettingsHelper.h"

#include "machine/component/linecycle/tempates/LineCycleTemplates.h"
#include "machine/component/symbolhighlight/manager/zoom/ZoomSymbolHighlightSettings.h"
#include "machine/settings/XmlMachineSettings.h"

namespace machine::component::linecycle {

void LineCycleXMLSettingsHelper::initialise() {
    using symbolhighlight::SymbolHighlightModes;
    using Zoom = symbolhighlight::manager::zoom::ZoomSymbolHighlightSettings;

    const XmlSection section = _xml.lineCycleComponent().appendedToTemplate(tempates::LINE_CYCLE_TEMPLATES);
    _cycle.setXmlSettings(section);

    // The template's, and then the machine's own, which changes only what it names.
    for (const XmlSection& highlight : section.children("SymbolHighlightComponent")) {
        const bool isLines = highlight.attribute("type").text(_mode) == SymbolHighlightModes::LINES;
        // The mode is only a view, so it gets one of the two constants and not the attribute's own
        // text.
        _mode = isLines ? SymbolHighlightModes::LINES : SymbolHighlightModes::ZOOM;
        if (isLines) _lines.setXmlSettings(highlight);
    }

    if (!isZoom()) return;
    // Here the zoom animation sets the pace: these sums replace the times read above, so they must
    // come after setXmlSettings().
    _cycle.cycleTimeAnimated = Zoom::zoomInTime + Zoom::zoomOutAnimatedHoldTime + Zoom::zoomOutTime;
    _cycle.cycleTimeStatic = Zoom::zoomInTime + Zoom::zoomOutStaticHoldTime + Zoom::zoomOutTime;
}

}  // namespace machine::component::linecycle
