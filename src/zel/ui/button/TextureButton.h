#pragma once
#include "zel/ui/button/BaseButton.h"

namespace zel::gpustage::s2d {
class Quad2d;
}
namespace zel::gpustage::texture {
class CoreTexture;
class TextureGroup;
}  // namespace zel::gpustage::texture
namespace zel::layout::core {
class UIBox;
}

namespace zel::ui::button {

// A button with one texture a state. It takes touches where its up texture is, whatever it shows.
class TextureButton : public BaseButton {
public:
    using Texture = std::shared_ptr<gpustage::texture::CoreTexture>;

    // An over-bright button lights up under the finger.
    TextureButton(gpustage::texture::TextureGroup& textureGroup, Texture upTexture, Texture downTexture,
                  Texture disabledTexture, bool overBright = false);

    const std::shared_ptr<layout::core::UIBox>& getUI() const { return _box; }

    // Mirrored from the next change of state on.
    void reverseX(bool reversed) { _reverseX = reversed; }
    bool reverseX() const { return _reverseX; }

protected:
    void setUp() override;
    void setState(int state) override;
    void applyPulse(double intensity) override;

private:
    TextureButton(std::shared_ptr<gpustage::s2d::Quad2d> background, std::shared_ptr<gpustage::s2d::Quad2d> hitQuad,
                  Texture upTexture, Texture downTexture, Texture disabledTexture, bool overBright);
    void show(const Texture& texture);

    std::shared_ptr<gpustage::s2d::Quad2d> _background;
    std::shared_ptr<gpustage::s2d::Quad2d> _hitQuad;
    std::shared_ptr<layout::core::UIBox> _box;
    Texture _upTexture;
    Texture _downTexture;
    Texture _disabledTexture;
    bool _overBright;
    bool _reverseX = false;
};

}  // namespace zel::ui::button
