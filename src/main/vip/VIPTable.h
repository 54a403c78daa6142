#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/scrollbar/SimpleDrager.h"
#include "main/vip/VIPViewModels.h"

namespace client::vip {

// What each tier brings, a column a tier. It begins at the player's own, and is dragged sideways or moved by its
// arrows.
class VIPTable : public UIBox {
public:
    VIPTable(const VIPStatusViewModel& status, const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
             double width);

    void tick(double dt) { _drager->tick(dt); }  // it coasts on

private:
    struct Benefit;
    static const std::array<Benefit, 5> BENEFITS;

    void addRow(const Benefit& benefit);
    void addNamesBand();
    void addStrip(const VIPStatusViewModel& status);
    std::shared_ptr<UIObject> createColumn(const VIPTier& tier, bool groupsDigits) const;
    std::shared_ptr<UIObject> createOwnMark() const;
    std::shared_ptr<UIQuad> addArrow(double way);
    void scrollTo(double position);

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    std::vector<const Benefit*> _rows;  // those that any tier has
    const std::shared_ptr<UIBox> _strip = create<UIBox>();
    const std::shared_ptr<ui::scrollbar::SimpleDrager> _drager = create<ui::scrollbar::SimpleDrager>();
    std::vector<std::shared_ptr<BaseButton>> _buttons;
    std::shared_ptr<UIQuad> _leftArrow;
    std::shared_ptr<UIQuad> _rightArrow;
    const double _window;   // the width in which columns show
    const double _column;   // of which it holds a whole number
    double _scrollMin = 0;  // with the last column at the right end; 0 shows the first
    double _position = 0;
};

}  // namespace client::vip
