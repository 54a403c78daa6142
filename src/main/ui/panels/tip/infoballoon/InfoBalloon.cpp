/*
 * Shows given contents on a stretched background, with an optional pointer, and can fade out by
 * itself. setUp() creates the parts, so it has to run before setContents(), which swaps the
 * contents, fits the background to them, places everything and restarts the clock. tick() then
 * waits and lowers the alpha.
 */
#include "main/ui/panels/tip/infoballoon/InfoBalloon.h"

#include "main/Gui.h"

namespace client::ui::panels::tip::infoballoon {

namespace {

constexpr double PADDING_X = 10;
constexpr double PADDING_Y = 10;
constexpr double SLICE = 17.5;
constexpr double POINTER_OVERLAP = 8;
constexpr double SECONDS_SHOWN = 5;  // and one more to fade

}  // namespace

void InfoBalloon::setUp() {
    const TextureGroup& gui = *Gui::guiTextureGroup;
    _background = create<UIQuad>(GpuHelper::quadSlice2dFromTexture(
        gui.getTextureId("panels.infoballoon.balloonBackground"), SLICE, SLICE, SLICE, SLICE));
    addChild(_background);
    if (_includePointer) {
        _pointer = create<UIQuad>(GpuHelper::quad2dFromTexture(gui.getTextureId("panels.infoballoon.balloonPointer")));
        addChild(_pointer);
    }
    _contents = create<UIBox>();
    addChild(_contents);
    hide();
}

void InfoBalloon::setContents(std::shared_ptr<UIObject> contents, const Placement& placement) {
    _fadeOutAfterDelay = placement.fadeOutAfterDelay;
    // The same contents may be passed again to refit and show the balloon without removing them.
    if (contents != _contents) {
        _contents->remove();
        _contents = std::move(contents);
        addChild(_contents);
    }
    // Must come before the placement, which reads the new width of the background.
    updateSize();

    const Point pointer = placement.pointerPosition;
    setOffset(pointer.x, pointer.y - (_pointer ? _pointer->getHeight() / 2 : 0));
    Point offset = placement.balloonOffset;
    const double halfWidth = _background->getWidth() / 2;
    const double layoutX = getGlobalPosition().x;
    // Where the left edge would fall below zero, the balloon moves right by half its width less
    // layoutX. With a width of 120, a pointer at 40 and the other two at 0, the edge is at -20 and
    // the shift is 60. The pointer itself is not shifted.
    if (placement.parentPositionX + layoutX + pointer.x - halfWidth < 0) offset.x += halfWidth - layoutX;
    _background->setOffset(offset.x, offset.y);
    _contents->setOffset(offset.x, offset.y);

    // Also brings back a balloon that is fading or has faded out.
    alpha(1);
    _timeShown = 0;
}

void InfoBalloon::setBalloonSize(double width, double height) {
    _background->setFixedSize(width, height);
    // The overlap leaves no gap between the two: a height of 60 and a pointer of 12 give 60 + 12 -
    // 8 = 64.
    if (_pointer) _pointer->attachTop(height + _pointer->getHeight() - POINTER_OVERLAP);
}

void InfoBalloon::updateSize() {
    setBalloonSize(_contents->getWidth() + 2 * PADDING_X, _contents->getHeight() + 2 * PADDING_Y);
}

void InfoBalloon::tick(double dt) {
    if (alpha() <= 0 || !_fadeOutAfterDelay) return;
    if (_timeShown < SECONDS_SHOWN) {
        _timeShown += dt;
    } else {
        // Loses dt of alpha, so the fade from 1 takes one second; the floor at 0 lets the check
        // above end it.
        alpha(std::max(alpha() - dt, 0.0));
    }
}

}  // namespace client::ui::panels::tip::infoballoon
