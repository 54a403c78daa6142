/*
 * Runs the zoom and fade of a dialog. startOpen() and startClose() set up a tween, tick() hands
 * its value to zoom(), and its completion leads to endOpen() or endClose().
 */
#include "main/ui/dialogs/PopupDialog.h"

namespace client::ui::dialogs {

namespace {

constexpr double MIN_SCALE = 0.7;
constexpr double ZOOM_IN_TIME = 0.7;
constexpr double ZOOM_OUT_TIME = 0.3;

}  // namespace

void PopupDialog::initialisePopup(std::shared_ptr<Display2d> display, bool popupActive) {
    _popupActive = popupActive;
    initialiseDisplay(std::move(display));
}

void PopupDialog::initialisePopup(std::shared_ptr<UIObject> content, bool popupActive) {
    _rootUI = create<UIBox>();
    _rootUI->setFixedSize(0, 0);
    _rootUI->addChild(std::move(content));
    initialisePopup(_rootUI->getDisplay(), popupActive);
}

void PopupDialog::quickClose() {
    // Has to come before close(), since startClose() reads it: even a subclass that asks for an
    // animated close then gets none.
    _popupActive = false;
    close();
}

void PopupDialog::startOpen(bool /*animated*/) {
    if (_preventAnimatedOpen) _popupActive = false;
    GameDialog::startOpen(_popupActive);
    if (!_popupActive || !isOpen()) return;
    _openTween = GameTween::fromTo(0, 1, ZOOM_IN_TIME, TweenFcn::easeOutExpo);
    zoom(0);
}

void PopupDialog::startClose(bool animated) {
    const bool zooms = animated && _popupActive && !_preventAnimatedClose;
    // A second animated close leaves the running one alone, while an unanimated one goes on to the
    // base at once.
    if (zooms && _closeTween) return;
    // Closed while the opening stands at 0.4, it shrinks from 0.4 and doesn't jump to full size
    // first.
    const double shown = _openTween ? _openTween->getValue() : 1;
    _openTween.reset();
    if (zooms) _closeTween = GameTween::fromTo(shown, 0, ZOOM_OUT_TIME, TweenFcn::easeOutExpo);
    GameDialog::startClose(zooms);
}

void PopupDialog::tick(double dt) {
    GameDialog::tick(dt);
    if (_openTween) {
        _openTween->tick(dt);
        zoom(_openTween->getValue());
        if (!_openTween->isComplete()) return;
        // Reset before processBounds(), since setFit() touches the display only when no tween is
        // running.
        _openTween.reset();
        processBounds();
        endOpen();
    } else if (_closeTween) {
        _closeTween->tick(dt);
        zoom(_closeTween->getValue());
        if (_closeTween->isComplete()) endClose();
    }
}

void PopupDialog::setFit(double scale) {
    _fit = scale;
    if (!_openTween && !_closeTween) _display->setScale(scale, scale);
}

void PopupDialog::zoom(double shown) {
    // With a fit of 1 the scale goes from 0.7 through 0.85 at the half to 1; with 0.8 it goes from
    // 0.56 to 0.8.
    const double scale = _fit * (MIN_SCALE + (1 - MIN_SCALE) * shown);
    _display->setScale(scale, scale);
    _display->setAlpha(shown);
    if (!_zoomOrigin) return;
    const auto [x, y] = _bounds.middle();
    _display->setPosition(_zoomOrigin->x + (x - _zoomOrigin->x) * shown, _zoomOrigin->y + (y - _zoomOrigin->y) * shown);
}

}  // namespace client::ui::dialogs
