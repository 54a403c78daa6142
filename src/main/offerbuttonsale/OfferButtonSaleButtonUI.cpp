/*
 * Draws the sale button and animates it. showOffer() builds the face when the first offer comes
 * and afterwards only changes the picture; hideOffer() takes it all down again. Whether _button is
 * set tells the other methods if there is a face to work on, so calls made while nothing is for
 * sale do no harm. tick() drives the clock, the light and the speech bubble.
 */
#include "main/offerbuttonsale/OfferButtonSaleButtonUI.h"

#include "main/ui/buttons/BoxButton.h"
#include "zel/convert/TimeConvert.h"

namespace client::offerbuttonsale {

namespace {

constexpr double WIDTH = 80;
constexpr double HEIGHT = 92;
constexpr double SMALLEST = 0.5;
constexpr double FADE = 1;  // seconds, as the next
constexpr double BUBBLE_STAYS = 4;

}  // namespace

void OfferButtonSaleButtonUI::createFace() {
    _picture = _theme.styled(create<UIBox>(), "OfferButtonSale_picture");
    _clock = _theme.styled(create<TimerCountDownUI>(_theme), "OfferButtonSale_clock");
    _countdown = _theme.text(_textureGroup, "",
                             TextLook{.mode = TextMode::UNDEFINED, .id = "OfferButtonSale_countdown", .dynamic = true});
    _bubble = _theme.picture("offerbuttonsale.speech_bubble", "OfferButtonSale_bubble");
    _face = with(create<UIBox>(), {_theme.picture("offerbuttonsale.background", "OfferButtonSale_background"), _picture,
                                   _clock, _countdown, _bubble});
    _face->setFixedSize(WIDTH, HEIGHT);
    _face->attachLeft();  // the corner towards which it shrinks
    _face->attachTop();
    _button = create<BoxButton>(*_face);
    _button->signalClicked.add(this, [this] { signalClicked.dispatch(); });
    addChild(_face);
}

void OfferButtonSaleButtonUI::showOffer(const std::string& imgId) {
    // Remembered before createFace() sets _button, for only a button that has just appeared needs
    // its bubble, its size and a new layout around it.
    const bool hasCome = !_button;
    if (hasCome) createFace();
    _picture->removeChildren();
    _light = nullptr;
    const std::string name = "offerbuttonsale." + imgId;
    // The light is the plain picture, laid with its "_no_fx" twin. Without that twin the picture
    // box stays empty and there is no light to animate.
    if (IThemeHelper::globalGuiTextureGroup().getTextureId(name + "_no_fx", false)) {
        _light = _theme.picture(name);
        with(_picture, {_light, _theme.picture(name + "_no_fx")});
    }
    if (!hasCome) return;
    showSpeechBubble();
    // The room may have been set while there was no face, so it is applied now.
    setRoom(_room);
    signalResize.dispatch();
}

void OfferButtonSaleButtonUI::hideOffer() {
    // Emptying _button marks the sale as gone. A second call finds it empty and returns, so
    // signalResize is sent once for each disappearance.
    if (!std::exchange(_button, nullptr)) return;
    removeChildren();
    _light = nullptr;
    setFixedSize(0, 0);
    signalResize.dispatch();
}

void OfferButtonSaleButtonUI::updateTime(std::int64_t secondsLeft) {
    if (_button) _countdown->setText(zel::convert::TimeConvert::niceFormatTimeChar(static_cast<double>(secondsLeft)));
}

void OfferButtonSaleButtonUI::showSpeechBubble() {
    // Only turns the time back; tick() then fades the bubble in again, even if it was still
    // showing.
    _bubbleTime = 0;
}

void OfferButtonSaleButtonUI::setRoom(double width) {
    _room = width;
    if (!_button) return;
    // A room of 60 gives a scale of 0.75 and a size of 60 by 69. A room of 20 would give 0.25 but
    // stops at 0.5, so the button then takes 40, more than it was given.
    const double scale = std::clamp(width / WIDTH, SMALLEST, 1.0);
    _face->setScale(scale, scale);
    setFixedSize(WIDTH * scale, HEIGHT * scale);
}

void OfferButtonSaleButtonUI::tick(double dt) {
    if (!_button) return;
    _clock->tick(dt);
    _glowTime = std::fmod(_glowTime + dt, 2 * FADE);
    // A triangle wave of two seconds: at 0 the light is out, at 0.5 half lit, at 1 full, at 1.5
    // half lit again.
    if (_light) _light->alpha(1 - std::abs(_glowTime / FADE - 1));
    if (_bubbleTime > 2 * FADE + BUBBLE_STAYS) return;
    _bubbleTime += dt;
    // The bubble lives six seconds: at 0.5 it is half visible, from 1 to 5 fully, at 5.5 half
    // again. The clamp keeps the last step, which may pass 6, from giving a negative alpha.
    _bubble->alpha(std::clamp(std::min(_bubbleTime, 2 * FADE + BUBBLE_STAYS - _bubbleTime) / FADE, 0.0, 1.0));
}

}  // namespace client::offerbuttonsale
