#pragma once
#include "main/Gui.h"
#include "main/theming/fonts/BitmapFontModel.h"
#include "main/theming/fonts/IThemeFontsFactory.h"

namespace client::theming::fonts {

// Makes the theme's main font, of the interface's atlas, known to its texts.
class RegisterMainAppBinaryBitmapFontCommand : public Command {
public:
    RegisterMainAppBinaryBitmapFontCommand(BitmapFontModel& model, const IThemeFontsFactory& themeFonts)
        : _model(model), _themeFonts(themeFonts) {}

    void execute() override {
        _model.registerBinaryBitmapFont(_themeFonts.getMainAppFontBitmapName(), *Gui::guiTextureGroup);
    }

private:
    BitmapFontModel& _model;
    const IThemeFontsFactory& _themeFonts;
};

}  // namespace client::theming::fonts
