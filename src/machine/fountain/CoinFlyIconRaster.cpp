/*
 * Renders the coin sheet into one bitmap at the screen's pixel density and registers each of its
 * cells as a texture, row by row. Bitmap sizes are in pixels, while the picture and the cutting
 * rectangles are in layout units.
 */
#include "machine/fountain/CoinFlyIconRaster.h"

#include "machine/fountain/FountainSettings.h"
#include "main/Core.h"
#include "main/textures/DrawnAsset.h"
#include "platform/drawing/Picture.h"
#include "zel/gpustage/texture/source/DisplaySource.h"

namespace machine::fountain {

// The sheet is drawn once, as large as coins usually stand on this screen.
CoinFlyIconRaster::CoinFlyIconRaster(TextureGroup& textureGroup) {
    using namespace platform::drawing;
    constexpr int COLUMNS = 5;
    constexpr int ROWS = 6;
    constexpr double SHOWN_CELL = CELL * FountainSettings::COIN_SCALE;

    // Rounded up to whole pixels: a cell of 75 units at a dpiScale of 1.3 needs 97.5 and gets 98.
    const int cellPixels = static_cast<int>(std::ceil(SHOWN_CELL * Core::dpiScale));
    const auto pixels = std::make_shared<Bitmap>(COLUMNS * cellPixels, ROWS * cellPixels);
    pixels->draw(*create<client::textures::DrawnAsset>("CoinRotatingSheetA"),
                 {.matrix = {.a = cellPixels / CELL, .d = cellPixels / CELL}});

    const auto picture = create<Picture>(pixels);
    // Takes the rounding out again, so that a cell measures exactly SHOWN_CELL and the rectangles
    // below meet its edges.
    picture->scaleX = picture->scaleY = SHOWN_CELL / cellPixels;
    const auto sheet = create<DisplayContainer>();
    sheet->addChild(picture);
    for (int i = 0; auto& frame : _frames) {
        // Integer division gives the row: i = 7 is column 2, row 1, with its corner at (150, 75).
        const Rectangle cell{i % COLUMNS * SHOWN_CELL, i / COLUMNS * SHOWN_CELL, SHOWN_CELL, SHOWN_CELL};
        frame =
            textureGroup.createTexture(std::make_shared<zel::gpustage::texture::source::DisplaySource>(sheet, cell));
        ++i;
    }
}

}  // namespace machine::fountain
