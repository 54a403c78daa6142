/*
 * Scrolls by shifting the content's offset inside a clipped pane. A value from the bar goes
 * straight to scrollTo(); a drag goes through showPart(), which also moves the scrubber, without
 * an update, so that the bar doesn't answer with a scroll of its own. Pixels and bar values differ
 * by the factor _step. _travel, the excess of the content's height over the pane's, is measured
 * only in contentChanged(), so a change of height needs that call.
 */
#include "main/ui/scrollbar/ScrollPane.h"

#include "main/Core.h"
#include "main/Gui.h"

namespace client::ui::scrollbar {

ScrollPane::ScrollPane(TextureGroup& textureGroup, std::shared_ptr<UIObject> content, double width, double height,
                       double step)
    : _content(std::move(content)), _bar(create<ChromeUIScrollBar>(textureGroup, height)), _step(step) {
    const double inner = innerWidth(width);
    const auto dragArea = create<UIBox>();
    setFixedSize(width, height);
    for (const auto& layer : {_pane, dragArea}) {
        layer->setFixedSize(inner, height);
        layer->attachLeft();
    }
    _content->setIgnoreSize();
    _content->attachLeft();
    _content->attachTop();
    _pane->addChild(_content);
    _pane->getContainer()->setScissorRectangle(Rectangle{0, 0, inner, height});
    dragArea->getContainer()->setTounchBounds(Rectangle{0, 0, inner, height});
    _bar->attachRight();
    addChild(_pane);
    addChild(dragArea);
    addChild(_bar);
    _bar->signalUpdated.add(this, [this](double value) {
        _drager->stop();  // the list may still coast
        scrollTo(value * _step);
    });
    _drager->init(*dragArea);
    _drager->signalDragged.add(this, &ScrollPane::dragH);
    Core::injector->getInstance<TickProvider>().tickSignal.add(this, [this](double dt) {
        if (_coasts) _drager->tick(dt);
    });
    contentChanged();
}

void ScrollPane::contentChanged() {
    _drager->stop();
    // Content 500 high in a pane of 300 has a travel of 200; at a step of 44 the bar runs to about
    // 4.55.
    _travel = std::max(0.0, _content->getHeight() - getHeight());
    _top = _centresWhatFits ? std::max(0.0, getHeight() - _content->getHeight()) / 2 : 0;
    _bar->updateScrollBar(_travel / _step, getHeight() / _step);
    _bar->updateScrollBarScrubber(0, false);
    scrollTo(0);
}

void ScrollPane::enabled(bool enabled) {
    _drager->enabled(enabled);
    _bar->enabled(enabled);
}

void ScrollPane::centreWhatFits() {
    _centresWhatFits = true;
    contentChanged();
}

void ScrollPane::fadeOut(const std::string& maskId) {
    const auto mask = GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId(maskId));
    mask->setDimensions(_pane->getWidth(), getHeight());
    _pane->getContainer()->setMask(mask);
}

bool ScrollPane::canScroll(double way) const {
    return way > 0 ? _scrolled > 0 : _scrolled < _travel;
}

void ScrollPane::dragH(Point way) {
    // The check keeps the division from a travel of 0. With 100 of 200 scrolled, a finger that
    // moves up 50 pixels at a dpiScale of 2 gives 125, a part of 0.625.
    if (scrolls()) showPart((_scrolled - way.y / Core::dpiScale) / _travel);
}

void ScrollPane::showPart(double part) {
    if (!scrolls()) return;
    scrollTo(_travel * part);
    _bar->updateScrollBarScrubber(_scrolled / _step, false);
}

void ScrollPane::scrollTo(double scrolled) {
    _scrolled = std::clamp(scrolled, 0.0, _travel);
    _content->setOffset(0, _top - _scrolled);
}

}  // namespace client::ui::scrollbar
