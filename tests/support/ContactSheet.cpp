/*
 * Shrinks a picture into a captioned cell as it is added, and lays the cells out in a grid only in
 * the destructor, which hands the result to saveShot. The cell width follows from the column count
 * alone, so cells differ only in height, and the grid can take its width from the first one.
 */
#include "support/ContactSheet.h"

#include <algorithm>

#include "platform/drawing/TextField.h"

namespace support {

namespace {

using platform::drawing::Bitmap;

constexpr int SHEET_WIDTH = 1920;
constexpr int CELL_MARGIN = 3;
constexpr int CAPTION_HEIGHT = 20;
constexpr std::uint32_t PAPER = 0xFF202020;

}  // namespace

void ContactSheet::add(const Picture& picture, const std::string& caption) {
    const int width = SHEET_WIDTH / _columns;
    // Never enlarges. With 3 columns a cell is 640 wide and leaves 634 between its margins: a
    // picture 1268 wide is halved, one 300 wide stays as it is.
    const double scale = std::min(1.0, double(width - 2 * CELL_MARGIN) / picture->width());
    const int height = static_cast<int>(picture->height() * scale) + CAPTION_HEIGHT + CELL_MARGIN;
    const Picture& cell = _cells.emplace_back(std::make_shared<Bitmap>(width, height));
    cell->drawBitmap(*picture, {.matrix = {scale, 0, 0, scale, CELL_MARGIN, CAPTION_HEIGHT}});

    const auto label = base::create<platform::drawing::TextField>();
    label->setAutoSize("left");
    label->setDefaultFormat({.size = 14, .color = 0xFFFFFF});
    label->setText(caption);
    cell->draw(*label, {});
}

ContactSheet::~ContactSheet() {
    if (_cells.empty()) return;
    const int width = _cells.front()->width();
    const int height = std::ranges::max(_cells, {}, &Bitmap::height)->height();
    const int count = static_cast<int>(_cells.size());
    // Rows are rounded up: 7 cells in 3 columns give (7 + 2) / 3 = 3. Fewer cells than columns
    // make the sheet narrower.
    Bitmap sheet(width * std::min(count, _columns), height * ((count + _columns - 1) / _columns));
    sheet.fillRect(sheet.rectangle(), PAPER);
    for (int i = 0; const Picture& cell : _cells) {
        sheet.drawBitmap(*cell, {.matrix = {.tx = double(i % _columns * width), .ty = double(i / _columns * height)}});
        ++i;
    }
    saveShot(sheet, _name);
}

}  // namespace support
