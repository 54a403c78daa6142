#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::components {

// The salon, or another place, behind a dialog that takes all of the screen; rays turn in it.
class CoverPicture : public UIBox {
public:
    CoverPicture(const IThemeHelper& theme, const std::string& picture)
        : _picture(theme.picture(picture)), _rays(theme.picture("dialogs.chestOpen.Rays")) {}

    void cover(const Rectangle& screen) {
        const double scale = std::max(screen.width / _picture->getWidth(), screen.height / _picture->getHeight());
        setScale(scale, scale);
    }
    void tick(double dt) {
        constexpr double DEGREES_A_SECOND = 4;
        _rays->rotation(_rays->rotation() + DEGREES_A_SECOND * dt);
    }

protected:
    void setUp() override {
        setFixedSize(0, 0);
        with(sharedFrom(this), {_picture, _rays});
    }

private:
    const std::shared_ptr<UIQuad> _picture;
    const std::shared_ptr<UIQuad> _rays;
};

}  // namespace client::ui::components
