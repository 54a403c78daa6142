#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/hud/TagTipTexturesEnum.h"

namespace client::ui::panels::hud {

// A word or two on a tag that points down at a button. It takes no room.
class TagWithText : public UIBox {
public:
    static constexpr double PADDING_X = 15;
    static constexpr double PADDING_Y = 12;

    TagWithText(const IThemeHelper& theme, const std::string& backgroundId, const std::string& pointerId,
                const std::string& message, const std::shared_ptr<TextureGroup>& textureGroup);

protected:
    void setUp() override;

private:
    const std::shared_ptr<UIQuad> _background;
    const IThemeHelper::Text _message;
    const std::shared_ptr<UIQuad> _pointer;
};

}  // namespace client::ui::panels::hud
