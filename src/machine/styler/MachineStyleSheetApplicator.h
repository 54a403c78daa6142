#pragma once
#include "machine/Forward.h"
#include "machine/settings/MachineSettings.h"
#include "zel/styling/StyleSheet.h"

namespace machine::styler {

// Corrects the machine's safe zone, scale and title by what a style sheet says for the shape of this screen, until it
// ends.
class MachineStyleSheetApplicator {
public:
    MachineStyleSheetApplicator(MachineSettings& settings, BackgroundComponent& background, DisplayComponent& display)
        : _settings(settings), _background(background), _display(display), _unstyled(settings.boundSettings) {}
    ~MachineStyleSheetApplicator() { _settings.boundSettings = _unstyled; }
    MachineStyleSheetApplicator(const MachineStyleSheetApplicator&) = delete;
    MachineStyleSheetApplicator& operator=(const MachineStyleSheetApplicator&) = delete;

    void applyStyles(const zel::styling::StyleSheet& styles) const;

private:
    void placeTitle(const Value& style) const;

    MachineSettings& _settings;
    BackgroundComponent& _background;
    DisplayComponent& _display;
    const DesignViewSafeZone _unstyled;
};

}  // namespace machine::styler
