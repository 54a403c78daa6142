/*
 * Draws the digits and the comma once, in the gold lettering, and hands the finished text to the
 * base class, which from then on only swaps its string and moves it. The size is settled at
 * construction: 58 times the multiplier, so 0.5 gives digits of 29.
 */
#include "main/ui/dialogs/spinwin/anounce/numbercountup/DrawnNumberCountup.h"

#include "main/ui/FontCore.h"
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"

namespace client::ui::dialogs::spinwin::anounce::numbercountup {

namespace {

constexpr double DIGIT_SIZE = 58;

// The outlines lie behind all faces, so that none covers its neighbour.
std::shared_ptr<UIBitmapText> drawDigits(std::shared_ptr<TextureGroup> textureGroup, double size) {
    using zel::gpustage::texture::bitmaptext::BitmapTextData;
    const TextStyle style(FontCore::mentoneMonoSpacedNumbersFont, size, GoldLettering::COLOR,
                          GoldLettering::face(size));
    // Only these eleven characters are drawn, so a text that is set later has to keep to them.
    return create<UIBitmapText>(
        std::make_shared<BitmapTextData>(std::move(textureGroup), style, "1234567890,", GoldLettering::outline(size)));
}

}  // namespace

DrawnNumberCountup::DrawnNumberCountup(std::shared_ptr<TextureGroup> textureGroup, double textSizeMultiplier,
                                       double verticalOffset)
    : INumberCountup(drawDigits(std::move(textureGroup), DIGIT_SIZE * textSizeMultiplier), textSizeMultiplier,
                     verticalOffset) {}

}  // namespace client::ui::dialogs::spinwin::anounce::numbercountup
