/*
 * Stacks one row for each entry on a sheet of paper, and puts the rows into a scroll pane only if
 * they are too tall. A click on a row leaves as the entry's index, so the rows must keep the order
 * of the entries.
 */
#include "main/ui/dropdown/ChromeUIDropDownScrollArea.h"

#include "main/ui/dropdown/ChromeUIDropDownSelected.h"
#include "main/ui/scrollbar/ScrollPane.h"

namespace client::ui::dropdown {

ChromeUIDropDownScrollArea::ChromeUIDropDownScrollArea(const std::vector<DropDownItemVO>& entries,
                                                       TextureGroup& textureGroup, const IThemeHelper& theme,
                                                       double width, double paneHeight) {
    constexpr double PAPER_EDGE = 2;  // rows pass under it
    // A width of 200 gives paper of 180 and rows that take touches over 170.
    const double paneWidth = width - 2 * MARGIN;
    const auto rows = create<UIVBox>();
    rows->setAlignH(LEFT);
    rows->setFixedWidth(paneWidth);
    for (std::size_t i = 0; i < entries.size(); ++i) {
        const auto row = create<ChromeDropDownItem>(entries[i], theme, textureGroup, paneWidth - MARGIN);
        // The index is copied into the handler, as the loop is long over when a click comes.
        row->clickedSignal.add(this, [this, i] { signalSelected.dispatch(i); });
        rows->addChild(row);
    }

    const auto paper = with(create<UIBox>(), {ChromeUIDropDownSelected::paper()});
    paper->setFixedSize(paneWidth, paneHeight);
    paper->getDisplay()->setTouch(true, true);
    setFixedSize(width, paneHeight);
    addChild(paper);
    if (rows->getHeight() <= paneHeight) {
        addChild(rows);
        return;
    }
    // The last argument is the mean height of a row: 12 rows that are 300 high together give 25.
    const auto pane = create<scrollbar::ScrollPane>(textureGroup, rows, width - MARGIN, paneHeight - 2 * PAPER_EDGE,
                                                    rows->getHeight() / static_cast<double>(entries.size()));
    pane->attachRight();
    addChild(pane);
}

}  // namespace client::ui::dropdown
