#pragma once
#include "machine/Forward.h"
#include "zel/styling/StyleSheet.h"

namespace machine::styler {

// Corrects the machine's safe zone, scale and title by what a style sheet says for the shape of this screen.
class MachineStyleSheetApplicator {
public:
    MachineStyleSheetApplicator(MachineSettings& settings, BackgroundComponent& background, DisplayComponent& display)
        : _settings(settings), _background(background), _display(display) {}

    void applyStyles(const zel::styling::StyleSheet& styles) const;

private:
    void placeTitle(const Value& style) const;

    MachineSettings& _settings;
    BackgroundComponent& _background;
    DisplayComponent& _display;
};

}  // namespace machine::styler
