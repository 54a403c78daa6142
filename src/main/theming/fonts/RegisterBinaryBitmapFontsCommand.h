#pragma once
#include "main/Gui.h"
#include "main/theming/fonts/BitmapFontEvent.h"
#include "main/theming/fonts/BitmapFontModel.h"

namespace client::theming::fonts {

// Makes the named fonts of the interface's atlas known to the theme's texts.
class RegisterBinaryBitmapFontsCommand : public Command {
public:
    RegisterBinaryBitmapFontsCommand(const BitmapFontEvent& event, BitmapFontModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        for (const std::string& name : _event.fontNames) _model.registerBinaryBitmapFont(name, *Gui::guiTextureGroup);
    }

private:
    const BitmapFontEvent& _event;
    BitmapFontModel& _model;
};

}  // namespace client::theming::fonts
