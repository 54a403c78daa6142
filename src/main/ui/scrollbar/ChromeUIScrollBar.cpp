/*
 * Lays out a track, two arrows and a scrubber, and leaves their handling to a NewScrollControl.
 * What the control reports goes out again through signalUpdated with its current value. The owner
 * sets range and value: updateScrollBar() also shows or hides the bar, and
 * updateScrollBarScrubber() tells the control whether to report the change.
 */
#include "main/ui/scrollbar/ChromeUIScrollBar.h"

#include "main/textures/DrawnAsset.h"
#include "zel/layout/UIDisplayFill.h"
#include "zel/ui/button/FrameButton.h"
#include "zel/ui/control/NewScrollControl.h"

namespace client::ui::scrollbar {

namespace {

using textures::DrawnAsset;

constexpr double INSET = 2;  // of the arrows and the scrubber within the track
constexpr double ARROW_MARGIN = 3;

// As wide as its picture.
std::shared_ptr<UIBox> slicedBox(const std::string& assetName, double sliceH, double sliceV) {
    const auto quad =
        GpuHelper::quadSlice2dFromTexture(DrawnAsset::sharedTexture(assetName), sliceH, sliceV, sliceH, sliceV);
    const auto box = create<UIBox>();
    box->setFixedSize(quad->getWidth(), quad->getHeight());
    return with(box, {create<zel::layout::UIDisplayFill>(quad)});
}

}  // namespace

ChromeUIScrollBar::ChromeUIScrollBar(TextureGroup& textureGroup, double height) {
    const auto track = slicedBox("ScrollerA.scrollBarBg", 5, 10);
    track->setFixedHeight(height);
    addChild(track);

    // A scaleY of -1 mirrors the picture about its origin, so the lower arrow extends upwards and
    // is placed by its bottom edge.
    const auto arrowAt = [&](double y, double scaleY) {
        const auto arrow = create<zel::ui::button::FrameButton>(sharedFrom(&textureGroup),
                                                                create<DrawnAsset>("ScrollerA.scrollBarArrow"));
        arrow->getDisplay()->setScale(1, scaleY);
        arrow->getDisplay()->setOffsetPosition(INSET, y);
        getContainer()->addChild(arrow->getDisplay());
        return arrow;
    };
    const auto down = arrowAt(height - ARROW_MARGIN, -1);
    const auto up = arrowAt(ARROW_MARGIN, 1);
    const double trackTop = INSET + create<DrawnAsset>("ScrollerA.scrollBarArrow")->bounds().height;
    // The same room is kept free below as above: at a height of 200 with arrows 20 high, trackTop
    // is 22 and 156 remain.
    _trackLength = height - 2 * trackTop;

    // The side slices are 26 / 2 - 2 = 11 wide.
    const auto scrubber = slicedBox("ScrollerA.scrollBarScroller", SCROLLBAR_WIDTH / 2 - INSET, 12);
    scrubber->addChild(
        create<UIQuad>(GpuHelper::quad2dFromTexture(DrawnAsset::sharedTexture("ScrollerA.scrollGrabber"))));
    scrubber->attachLeft();
    scrubber->attachTop();
    scrubber->setOffset(INSET, trackTop);
    addChild(scrubber);

    _scrollControl = create<zel::ui::control::NewScrollControl>(_trackLength, scrubber, track);
    _scrollControl->setScrollButtons(down, up);
    _scrollControl->signalUpdated.add(this, [this] { signalUpdated.dispatch(_scrollControl->getValue()); });
}

void ChromeUIScrollBar::updateScrollBar(double max, double displayLength) {
    const Hold hold(*this);
    const bool isNeeded = max != 0;
    // Sent before setVisible(), so a listener has to go by the argument: getVisible() still gives
    // the old state.
    if (isNeeded != getVisible()) scrollBarVisibleChangeSignal.dispatch(isNeeded);
    setVisible(isNeeded);
    _scrollControl->setRange(0, max, displayLength);
}

void ChromeUIScrollBar::updateScrollBarScrubber(double value, bool dispatchUpdate) {
    _scrollControl->setValue(value, dispatchUpdate);
}

void ChromeUIScrollBar::enabled(bool enabled) {
    _scrollControl->enabled(enabled);
}

}  // namespace client::ui::scrollbar
