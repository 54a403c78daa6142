#pragma once
#include "machine/component/linecycle/LineCycleComponentSettings.h"
#include "machine/component/symbolhighlight/manager/lines/LinesSymbolHighlightSettings.h"

namespace machine::component::linecycle {

// Fills the settings of the line cycle and of the highlight from their one section, and tells which highlight it names.
class LineCycleXMLSettingsHelper {
public:
    using LinesSettings = symbolhighlight::manager::lines::LinesSymbolHighlightSettings;

    LineCycleXMLSettingsHelper(const XmlMachineSettings& xml, LinesSettings& lines, LineCycleComponentSettings& cycle)
        : _xml(xml), _lines(lines), _cycle(cycle) {}

    void initialise();                               // before any component is made
    std::string_view mode() const { return _mode; }  // empty where none is named, which means lines
    bool isZoom() const { return _mode == symbolhighlight::SymbolHighlightModes::ZOOM; }

private:
    const XmlMachineSettings& _xml;
    LinesSettings& _lines;
    LineCycleComponentSettings& _cycle;
    std::string_view _mode;
};

}  // namespace machine::component::linecycle
