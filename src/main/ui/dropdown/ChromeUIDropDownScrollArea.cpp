#include "main/ui/dropdown/ChromeUIDropDownScrollArea.h"

#include "main/ui/dropdown/ChromeUIDropDownSelected.h"

namespace client::ui::dropdown {

using scrollbar::SimpleDrager;

ChromeUIDropDownScrollArea::ChromeUIDropDownScrollArea(const std::vector<DropDownItemVO>& entries,
                                                       TextureGroup& textureGroup, const IThemeHelper& theme,
                                                       double width, double paneHeight) {
    constexpr double PAPER_EDGE = 2;  // rows pass under it
    const double paneWidth = width - 2 * MARGIN;
    setFixedSize(width, paneHeight);

    _column->setAlignH(LEFT);
    _column->setFixedWidth(paneWidth);
    for (std::size_t i = 0; i < entries.size(); ++i) {
        const auto row = create<ChromeDropDownItem>(entries[i], theme, textureGroup, paneWidth - MARGIN);
        row->clickedSignal.add(this, [this, i] { signalSelected.dispatch(i); });
        _column->addChild(row);
    }

    const auto paper = with(create<UIBox>(), {ChromeUIDropDownSelected::paper()});
    const auto pane = with(create<UIBox>(), {_column});
    const auto dragArea = create<UIBox>();
    paper->setFixedSize(paneWidth, paneHeight);
    paper->getDisplay()->setTouch(true, true);
    pane->setFixedSize(paneWidth, paneHeight);
    pane->getContainer()->setScissorRectangle(Rectangle{0, PAPER_EDGE, paneWidth, paneHeight - 2 * PAPER_EDGE});
    dragArea->setFixedSize(width, paneHeight);
    dragArea->getContainer()->setTounchBounds(Rectangle{0, 0, width, paneHeight});
    addChild(paper);
    addChild(pane);
    addChild(dragArea);

    _travel = _column->getHeight() - paneHeight;
    if (_travel > 0) makeScrollable(textureGroup, *dragArea);
}

void ChromeUIDropDownScrollArea::makeScrollable(TextureGroup& textureGroup, UIObject& dragArea) {
    _scrollBar = create<scrollbar::ChromeUIScrollBar>(textureGroup, getHeight());
    _scrollBar->attachRight();
    _scrollBar->attachTop();
    addChild(_scrollBar);
    const double track = _scrollBar->getScrollTrackAreaLength();
    _scrollBar->updateScrollBar(track, track);
    _scrollBar->signalUpdated.add(this, [this, track](double value) { scrollTo(_travel * value / track); });

    _drager = create<SimpleDrager>();
    _drager->init(dragArea);
    _drager->signalDragged.add(this, &ChromeUIDropDownScrollArea::dragH);
    scrollTo(0);
}

void ChromeUIDropDownScrollArea::dragH(Point way) {
    scrollTo(_scrolled - way.y);
    _scrollBar->updateScrollBarScrubber(_scrollBar->getScrollTrackAreaLength() * _scrolled / _travel, false);
}

// The pane centres the rows.
void ChromeUIDropDownScrollArea::scrollTo(double scrolled) {
    _scrolled = std::clamp(scrolled, 0.0, _travel);
    _column->setOffset(0, _travel / 2 - _scrolled);
}

}  // namespace client::ui::dropdown
