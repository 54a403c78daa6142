#pragma once
#include "main/theming/fonts/BitmapFontModel.h"
#include "main/theming/fonts/IThemeFontsFactory.h"

namespace client::theming::fonts {

// Registers the fonts of the atlas, and draws the glyph sets of the counters where a restart has taken them.
class FontLoadPostPreloadInitCommand : public Command {
public:
    FontLoadPostPreloadInitCommand(EventDispatcher& eventBus, const IThemeFontsFactory& themeFonts,
                                   TextureManager& textureManager, const BitmapFontModel& model)
        : _eventBus(eventBus), _themeFonts(themeFonts), _textureManager(textureManager), _model(model) {}

    void execute() override;

private:
    EventDispatcher& _eventBus;
    const IThemeFontsFactory& _themeFonts;
    TextureManager& _textureManager;
    const BitmapFontModel& _model;
};

}  // namespace client::theming::fonts
