/*
 * Lays out one small grid per pay line, numbered from 1, in rows of equal cells. dimensions()
 * chooses columns, cell and square size from the numbers of reels and lines, and activate() fills
 * the column row by row from it. diagram() draws each grid as one shape and turns it into a single
 * quad. Line list and settings are held by reference and must outlive the page.
 */
#include "main/paytable/views/PayTablePageLines.h"

#include "machine/MachineLineList.h"
#include "machine/settings/MachineSettings.h"
#include "main/Gui.h"
#include "main/ui/CommonStyleHelper.h"
#include "platform/drawing/Shape.h"

namespace client::paytable::views {

namespace {

constexpr double GRID_LINE = 1;
constexpr std::uint32_t GRID_COLOR = 0x8D3F82;
constexpr std::uint32_t EMPTY_COLOR = 0x2A0A2C;
constexpr double DIAGRAM_ROW_GAP = 5;

}  // namespace

PayTablePageLines::Dimensions PayTablePageLines::dimensions() const {
    // Layouts for known pairs of reels and lines; both must match. With 3 reels and 9 lines, for
    // example, there are 3 diagrams in a row, in cells of 150 by 85 with squares of 20.
    static constexpr Dimensions DIMENSIONS[] = {
        {3, 1, 1, {110, 50}, 2, 20},  {3, 5, 5, {110, 50}, 2, 20},  {3, 9, 3, {150, 85}, 2, 20},
        {3, 20, 5, {110, 50}, 2, 10}, {3, 27, 5, {110, 50}, 2, 10}, {5, 30, 5, {110, 50}, 2, 10},
        {5, 40, 8, {92, 50}, 2, 10},  {5, 50, 10, {76, 62}, 0, 8},
    };
    const int lines = static_cast<int>(_lineList.lines().size());
    for (const Dimensions& known : DIMENSIONS) {
        if (known.reels == _settings.reelCount && known.lines == lines) return known;
    }
    // About as many columns as rows; the dialog shrinks a page that is too large.
    constexpr double SQUARE = 10;
    constexpr Point AROUND{45, 16};
    // Rounded up, so 10 lines get 4 columns and 3 rows. The lower bound of 1 keeps the column
    // count, a divisor in activate(), from being 0.
    const int columns = std::max(1, static_cast<int>(std::ceil(std::sqrt(lines))));
    const double pitch = SQUARE + GRID_LINE;
    // With 5 reels, 3 rows and 25 lines the pitch is 11, so a cell is 5 * 11 + 45 = 100 by 3 * 11
    // + 16 = 49, in 5 columns.
    const Point cell{_settings.reelCount * pitch + AROUND.x, _settings.rowCount * pitch + AROUND.y};
    return {_settings.reelCount, lines, columns, cell, 2, SQUARE};
}

void PayTablePageLines::activate(const Group& textureGroup) {
    const Dimensions layout = dimensions();
    const CommonStyleHelper& styles = *Gui::commonStyleHelper;
    const TextStyle& numberStyle = layout.lines == 1 ? styles.STYLE_PAYLINES_TEXT : styles.STYLE_PAYTABLE_LINES;
    UIVBox& column = startColumn();
    column.setGap(DIAGRAM_ROW_GAP);
    std::shared_ptr<UIHBox> row;
    for (int index = 0; index < layout.lines; ++index) {
        // Starts a row at every multiple of the column count: 20 lines in 5 columns start at 0, 5,
        // 10 and 15. Index 0 always does, so row is never null below.
        if (index % layout.columns == 0) {
            row = create<UIHBox>();
            row->setGap(layout.gap);
            column.addChild(row);
        }
        // The diagram stands in the middle of its cell, and the number leans against it.
        const auto picture = diagram(textureGroup, _lineList.lines()[index], layout.square);
        const auto number = text(textureGroup, std::to_string(index + 1), numberStyle);
        // Measured from the cell's right edge. In a cell of 110 with a picture 56 wide, gap 2,
        // this is 83 + 2 + 1 = 86: the number ends 3 to the left of the picture.
        number->attachRight((layout.cell.x + picture->getWidth()) / 2 + layout.gap + GRID_LINE);
        const auto cell = with(create<UIBox>(nullptr, "payTableLine_" + std::to_string(index + 1)), {number, picture});
        cell->setFixedSize(layout.cell.x, layout.cell.y);
        row->addChild(cell);
    }
}

std::shared_ptr<UIObject> PayTablePageLines::diagram(const Group& group, const MachineLine& line, double square) const {
    const auto shape = std::make_shared<platform::drawing::Shape>();
    const auto fill = [&](std::uint32_t color, double x, double y, double width, double height) {
        shape->fill(color);
        shape->drawRect({x, y, width, height});
    };
    const double pitch = square + GRID_LINE;
    // The whole area is filled first, and the grid lines are what the squares leave uncovered. The
    // extra GRID_LINE closes the far edge: 5 reels at a pitch of 11 make 56.
    fill(GRID_COLOR, 0, 0, _settings.reelCount * pitch + GRID_LINE, _settings.rowCount * pitch + GRID_LINE);
    for (int reel = 0; reel < std::ssize(line.getRowList()); ++reel) {
        for (int row = 0; row < _settings.rowCount; ++row) {
            // The list holds one row index per reel, so {0, 1, 2} colours a diagonal. It must not
            // be longer than reelCount, or squares would fall outside the background.
            const std::uint32_t color = line.getRowList()[reel] == row ? line.getColor() : EMPTY_COLOR;
            fill(color, GRID_LINE + reel * pitch, GRID_LINE + row * pitch, square, square);
        }
    }
    return create<UIQuad>(GpuHelper::quad2dFromDisplay(shape, *group));
}

}  // namespace client::paytable::views
