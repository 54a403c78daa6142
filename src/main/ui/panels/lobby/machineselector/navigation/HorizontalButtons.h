#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::panels::lobby::machineselector::navigation {

// The arrows at the screen's edges, each with the number of the page that it leads to.
class HorizontalButtons : public UIBox {
public:
    HorizontalButtons(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup)
        : _theme(theme), _textureGroup(std::move(textureGroup)) {}

    void updateScrollButtons(int page, int numberOfPages);

    Signal<int> signalTurn;  // by -1 or 1

protected:
    void setUp() override;

private:
    struct Arrow {
        std::shared_ptr<BaseButton> button;
        IThemeHelper::Text number;
    };

    Arrow createArrow(int direction);

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    Arrow _left;
    Arrow _right;
};

}  // namespace client::ui::panels::lobby::machineselector::navigation
