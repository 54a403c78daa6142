#pragma once
#include "main/theming/fonts/BitmapFontDataEvent.h"

namespace client::theming::fonts {

// Makes the font that the event brings known to the theme's texts.
class RegisterBitmapFontDataCommand : public Command {
public:
    RegisterBitmapFontDataCommand(const BitmapFontDataEvent& event, BitmapFontModel& model)
        : _event(event), _model(model) {}

    void execute() override { _model.registerBitmapTextData(_event.fontIDName, _event.bitmapTextData); }

private:
    const BitmapFontDataEvent& _event;
    BitmapFontModel& _model;
};

}  // namespace client::theming::fonts
