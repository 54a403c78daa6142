/*
 * Draws a button by swapping the texture of a background quad, while a second quad takes the
 * touches. Both lie in a box, whose offset shows the press and whose container's colour carries
 * the light and the pulse. setUp() fills the box before BaseButton::setUp() sets the first state,
 * as setState() works on all of these.
 */
#include "zel/ui/button/TextureButton.h"

#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"
#include "zel/helper/GpuHelper.h"
#include "zel/layout/UIQuad.h"
#include "zel/layout/core/UIBox.h"

namespace zel::ui::button {

namespace {

constexpr double OVER_BRIGHTNESS = 1.2;

}  // namespace

TextureButton::TextureButton(gpustage::texture::TextureGroup& textureGroup, Texture upTexture, Texture downTexture,
                             Texture disabledTexture, bool overBright)
    : TextureButton(helper::GpuHelper::quad2dFromTexture(upTexture), helper::GpuHelper::colorQuad(textureGroup, 0, 0),
                    upTexture, std::move(downTexture), std::move(disabledTexture), overBright) {}

TextureButton::TextureButton(std::shared_ptr<gpustage::s2d::Quad2d> background,
                             std::shared_ptr<gpustage::s2d::Quad2d> hitQuad, Texture upTexture, Texture downTexture,
                             Texture disabledTexture, bool overBright)
    : BaseButton(background),
      _background(std::move(background)),
      _hitQuad(std::move(hitQuad)),
      _box(base::create<layout::core::UIBox>()),
      _upTexture(std::move(upTexture)),
      _downTexture(std::move(downTexture)),
      _disabledTexture(std::move(disabledTexture)),
      _overBright(overBright) {}

void TextureButton::setUp() {
    _box->addChild(base::create<layout::UIQuad>(_background));
    const auto hitArea = base::create<layout::UIQuad>(_hitQuad);
    // Measured before any state can swap the texture, so the touch area keeps the size of the up
    // look.
    hitArea->setFixedSize(_background->getWidth(), _background->getHeight());
    hitArea->setIgnoreSize();
    _box->addChild(hitArea);
    // Has to precede BaseButton::setUp(), which would otherwise make the background the touch
    // target.
    setHitProxy(_hitQuad);
    BaseButton::setUp();
}

void TextureButton::show(const Texture& texture) {
    _background->setTexture(texture);
    // A state without a texture gives the quad a base size of 0 by 0.
    const auto source = texture ? texture->getSource() : nullptr;
    _background->setBaseDimensions(source ? source->getWidth() : 0, source ? source->getHeight() : 0);
}

void TextureButton::setState(int state) {
    // The up look, lit, is the look of a button under the finger: nothing else is recorded for it.
    const bool isOver = state == OVER_STATE;
    BaseButton::setState(isOver ? UP_STATE : state);
    _background->setColor(1, 1, 1, 1);
    _box->setOffset(0, _currentState == DOWN_STATE ? 1 : 0);
    if (_currentState == UP_STATE) {
        show(_upTexture);
        const double brightness = isOver ? OVER_BRIGHTNESS : 1;
        // Only the up state sets this colour, so a lit button stays lit while it is pressed.
        if (_overBright) _box->getContainer()->setColor(brightness, brightness, brightness, 1);
    } else {
        show(_currentState == DOWN_STATE ? _downTexture : _disabledTexture);
    }
    _background->setScale(_reverseX ? -1 : 1, 1);
    // Mirroring flips the quad to the left of its origin, and moving it by its width brings it
    // back. This follows show(), because the width depends on the texture.
    _background->setX(_reverseX ? _background->getWidth() : 0);
}

void TextureButton::applyPulse(double intensity) {
    // The container is tinted and not the background, whose colour each setState() resets to
    // white.
    _box->getContainer()->setColor(intensity, intensity, intensity, 1);
}

}  // namespace zel::ui::button
