#pragma once
#include "main/Core.h"
#include "main/theming/IThemeHelper.h"
#include "main/theming/buttons/ChromeUIColorTextButton.h"

namespace client::chests::views {

// A button with a figure and a picture in a row below its label.
class FigureButton : public theming::buttons::ChromeUIColorTextButton {
protected:
    FigureButton(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup, const char* label,
                 std::string_view figureId)
        : ChromeUIColorTextButton(std::move(textureGroup), Core::localString->load(label)),
          _figure(theme.text(_textureGroup, "", {.mode = TextMode::UNDEFINED, .id = figureId, .dynamic = true})) {}

    const IThemeHelper::Text _figure;
};

}  // namespace client::chests::views
