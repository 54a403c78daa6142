/*
 * Downloads a picture when the button is set up, shrinks it into a small bitmap and shows that in
 * place of the label. Until then there is no quad, so pulse does nothing and setActive changes
 * only the base button. A pulse is two tweens in a row, growing and then shrinking, which tick
 * moves on.
 */
#include "main/theming/buttons/ChromeUIImageColorTextButton.h"

#include "main/theming/buttons/ChromeUIColorTextButton.h"
#include "platform/drawing/Picture.h"
#include "zel/Host.h"

namespace client::theming::buttons {

namespace {

constexpr double IMAGE_RESOLUTION = 0.25;
constexpr double IMAGE_SCALE = 0.4;
constexpr double PULSE_SCALE = 0.52;
constexpr double HALF_PULSE_SECONDS = 0.2;
constexpr double INACTIVE_IMAGE_ALPHA = 0.5;

}  // namespace

ChromeUIImageColorTextButton::ChromeUIImageColorTextButton(std::string url, std::shared_ptr<TextureGroup> textureGroup,
                                                           std::string colorType)
    : ColorTextButton(std::move(textureGroup), {}, {.colorType = std::move(colorType)}),
      _request(create<zel::cache::request::BitmapCacheRequest>(std::move(url))) {}

void ChromeUIImageColorTextButton::setUp() {
    ColorTextButton::setUp();
    // This copy keeps the request alive through execute, even if completion should empty _request
    // meanwhile.
    const auto request = _request;
    request->setExpireTime(THEME_EXPIRE_TIME);
    // Connected before the request runs, so that an early completion is not missed.
    request->signalBitmapComplete.addOnce(this, &ChromeUIImageColorTextButton::bitmapCompleteH);
    zel::Host::fileManager().execute(request);
}

void ChromeUIImageColorTextButton::bitmapCompleteH() {
    using platform::drawing::Bitmap;
    const std::shared_ptr<Bitmap> full = std::exchange(_request, nullptr)->getBitmap();
    // The texture group may have been destroyed during the download; the button then stays without
    // a picture.
    if (_textureGroup->isDestroyed()) return;
    // Rounds down, but never to zero: 10 pixels give 2, and 3 pixels give 1 instead of 0.
    const auto side = [](int pixels) { return std::max(1, static_cast<int>(pixels * IMAGE_RESOLUTION)); };
    const auto small = std::make_shared<Bitmap>(side(full->width()), side(full->height()));
    small->drawBitmap(*full, {.matrix = {IMAGE_RESOLUTION, 0, 0, IMAGE_RESOLUTION, 0, 0}});

    _imageQuad =
        create<UIQuad>(GpuHelper::quad2dFromDisplay(create<platform::drawing::Picture>(small), *_textureGroup));
    _imageQuad->setIgnoreSize();
    // A picture 400 pixels wide is stored as 100 and, at this scale, shown about 40 wide, which
    // fits the box of 49.
    _imageQuad->setScale(IMAGE_SCALE, IMAGE_SCALE);
    const auto box = with(create<UIBox>(), {_imageQuad});
    box->setFixedSize(ChromeUIColorTextButton::ICON_BOX_WIDTH, ChromeUIColorTextButton::ICON_BOX_HEIGHT);
    _label->remove();
    _innerBox->addChild(box);
    // The state may have been set while there was no quad, so its alpha is brought up to date now.
    setActive(isActive());
}

void ChromeUIImageColorTextButton::setActive(bool active) {
    if (_imageQuad) _imageQuad->alpha(active ? 1 : INACTIVE_IMAGE_ALPHA);
    ColorTextButton::setActive(active);
}

void ChromeUIImageColorTextButton::pulse() {
    // A call during a pulse starts it over from the resting scale.
    if (_imageQuad) _pulseTween = GameTween::fromTo(IMAGE_SCALE, PULSE_SCALE, HALF_PULSE_SECONDS);
}

void ChromeUIImageColorTextButton::tick(double dt) {
    if (_pulseTween) {
        _pulseTween->tick(dt);
        // The quad exists here, because pulse starts a tween only when there is one.
        _imageQuad->setScale(_pulseTween->getValue(), _pulseTween->getValue());
        if (_pulseTween->isComplete()) {
            // Growing has a delta of 0.52 - 0.4, above zero, and is followed by the way back. That
            // one has a negative delta and ends the pulse, after about 0.4 seconds in all.
            const bool hasGrown = _pulseTween->getDelta() > 0;
            _pulseTween.reset();
            if (hasGrown) _pulseTween = GameTween::fromTo(PULSE_SCALE, IMAGE_SCALE, HALF_PULSE_SECONDS);
        }
    }
    ColorTextButton::tick(dt);
}

}  // namespace client::theming::buttons
