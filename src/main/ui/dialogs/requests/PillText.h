#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::dialogs::requests {

// A number or a time on a rounded ground that grows with it.
class PillText : public UIBox {
public:
    PillText(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, const char* picture);

    void setText(const std::string& text);

private:
    const IThemeHelper::Text _text;
};

}  // namespace client::ui::dialogs::requests
