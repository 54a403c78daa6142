/*
 * Makes and styles texts, strikes them through with lines, and fits quads to the screen.
 * createText() remembers its latest text for a short while, so that a following setup() without a
 * target styles that one. The builders rely on this pairing, and the struck texts are put together
 * from getBuiltText() and shapes laid over it. These remembered values are static and shared by
 * all callers, so each createText() moves the target for everybody.
 */
#include "main/ui/UIHelper.h"

#include "base/Gate.h"
#include "main/Core.h"
#include "platform/drawing/Shape.h"
#include "platform/drawing/TextField.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"

namespace client::ui {

using platform::drawing::Shape;

namespace {

// Lays lines over a text as wide as `width`, so that they can turn about its middle however it is aligned.
UIHelper::Box linesOver(double width, unsigned align, std::shared_ptr<Shape> lines,
                        const std::shared_ptr<TextureGroup>& textureGroup) {
    const auto quad = create<UIQuad>(GpuHelper::quad2dFromDisplay(std::move(lines), *textureGroup));
    quad->setFixedWidth(width);
    const auto box = with(create<UIBox>(), {quad});
    // The box is nearly a point, so rotating it turns the lines about the middle of the text. For
    // a left-aligned text 100 wide it is attached at 50, and for a right-aligned one at 50 from
    // the right.
    box->setFixedSize(1, 1);
    if (align == UIObject::LEFT) box->attachLeft(width / 2);
    if (align == UIObject::RIGHT) box->attachRight(width / 2);
    return box;
}

}  // namespace

UIHelper::Text UIHelper::createText(std::shared_ptr<TextureGroup> textureGroup, bool dynamic, std::string id) {
    if (textureGroup->getId() == "GUI_TextureFileAtlas") {
        Log::debug(typeid(UIHelper), "ATTEMPTING TO CREATE TEXT FROM Gui.guiTextureGroup!!!!");
    }
    // One pending release is enough: while a text is remembered, further calls just replace it and
    // are covered by the release already queued.
    if (!_lastCreatedText) {
        // When the call has run, or a restart has dropped it.
        const std::shared_ptr<void> forget(nullptr, [](void*) { _lastCreatedText.reset(); });
        // The callback does nothing itself; it only carries the last reference. When the callback
        // is let go, run or not, the deleter clears the remembered text. A shared pointer calls
        // its deleter even when it holds null.
        base::Gate::later([forget] {});
    }
    _lastCreatedText = create<UIText>(std::move(textureGroup), dynamic, std::move(id));
    _lastCreatedTextStyled = false;
    return _lastCreatedText;
}

void UIHelper::setup(const TextStyle& style, const std::string& label, IText* text) {
    // Without a target the latest text from createText() is meant, and it can be styled this way
    // once. A missing text or a second styling throws, which reveals a forgotten createText(). An
    // explicit target skips these checks and leaves the record as it was.
    if (!text) {
        if (!_lastCreatedText) throw base::Error("There is no text to style");
        if (_lastCreatedTextStyled) throw base::Error("WARNING: Same textfield styled twice!");
        _lastCreatedTextStyled = true;
        text = _lastCreatedText.get();
    }
    // The font is dereferenced, so the style must have one; FontCore's fields are empty before its
    // init().
    text->setFormat(style.getFormat(), *style.getFont());
    if (style.getFilters()) text->setFilter(*style.getFilters());
    if (!label.empty()) text->setText(label);
}

void UIHelper::copyStyle(std::shared_ptr<const zel::font::FontItem> font, const platform::drawing::TextField& textfield,
                         IText* text) {
    const platform::drawing::TextFormat& format = textfield.defaultFormat();
    // The field's horizontal scale is worked into the font size: size 12 at scale 1.5 becomes 18.
    // Size 12 and black stand in where the format has none. The label stays empty, so the words of
    // the text are untouched.
    setup(TextStyle(std::move(font), format.size.value_or(12) * textfield.scaleX, format.color.value_or(0),
                    textfield.filters, format.underline.value_or(false), format.align),
          {}, text);
}

UIHelper::Text UIHelper::getBuiltText(const std::string& label, std::shared_ptr<TextureGroup> textureGroup,
                                      const TextStyle& style, double fontAlpha, double scaleRatio, double maxWidth) {
    const Text text = createText(std::move(textureGroup), true);
    // A negative limit such as -1 means no limit, while 0 counts as one. The limit grows with the
    // same ratio as the font.
    if (maxWidth > -1) text->setFitMode(UIText::SCALE_FIT, maxWidth * scaleRatio);
    *style.getFormat().size *= scaleRatio;
    // Styles the text that createText() made just above, so nothing may create another text in
    // between.
    setup(style, label);
    if (fontAlpha != 1) text->getDisplay()->setAlpha(fontAlpha);
    return text;
}

std::shared_ptr<UIBitmapText> UIHelper::getBuiltBitmapText(const std::string& label,
                                                           std::shared_ptr<TextureGroup> textureGroup,
                                                           const TextStyle& style, double fontAlpha, double scaleRatio,
                                                           std::optional<platform::drawing::FilterList> bgFilters) {
    *style.getFormat().size *= scaleRatio;
    // The label is needed twice, here for the bitmap data and below as the text shown. This path
    // does not touch the text remembered by createText().
    const auto text = create<UIBitmapText>(std::make_shared<zel::gpustage::texture::bitmaptext::BitmapTextData>(
        std::move(textureGroup), style, label, std::move(bgFilters)));
    text->setText(label);
    if (fontAlpha != 1) text->getDisplay()->setAlpha(fontAlpha);
    return text;
}

UIHelper::Box UIHelper::drawLineText(const std::string& label, std::shared_ptr<TextureGroup> textureGroup,
                                     const TextStyle& style, const StruckText& look) {
    const Text text = getBuiltText(label, textureGroup, style, look.fontAlpha, look.scaleRatio);
    const auto box = create<UIBox>();
    box->setAlignH(look.align);
    box->addChild(text);
    // Measured once the text is styled and filled, as the lines take their length from it.
    const double width = text->getWidth();
    // The second pass mirrors the first: an angle of 10 gives lines at 10 and -10. Without
    // doubleLine the loop stops after the first.
    for (const double angle : {look.lineAngle, -look.lineAngle}) {
        const auto line = create<Shape>();
        line->fill(look.lineColor, look.lineAlpha);
        line->drawLine({0, 0}, {width, 0}, look.lineThickness * look.scaleRatio);
        const Box turned = linesOver(width, look.align, line, textureGroup);
        turned->rotation(angle);
        box->addChild(turned);
        if (!look.doubleLine) break;
    }
    return box;
}

UIHelper::Box UIHelper::drawCrossLineText(const std::string& label, std::shared_ptr<TextureGroup> textureGroup,
                                          const TextStyle& style, const StruckText& look, double crossWidth) {
    const Text text = getBuiltText(label, textureGroup, style, look.fontAlpha, look.scaleRatio);
    const auto box = create<UIBox>();
    box->setAlignH(look.align);
    box->addChild(text);
    const double width = text->getWidth();
    // The strokes reach 0.7 of the height to each side of the middle, so on a text 20 high they
    // run from -14 to 14 and stick out above and below.
    const double reach = 0.7 * text->getHeight();
    const auto cross = create<Shape>();
    cross->fill(look.lineColor, look.lineAlpha);
    // Two diagonals that cross at half the width, where linesOver() puts the middle of the text.
    // The cross uses crossWidth as it is; the look's thickness, angle and doubleLine play no part.
    cross->drawLine({0, -reach}, {width, reach}, crossWidth);
    cross->drawLine({0, reach}, {width, -reach}, crossWidth);
    box->addChild(linesOver(width, look.align, cross, textureGroup));
    return box;
}

std::shared_ptr<UISolidFill> UIHelper::createSolidFill(const std::shared_ptr<TextureGroup>& textureGroup,
                                                       std::uint32_t color, double alpha) {
    return create<UISolidFill>(GpuHelper::colorQuad(*textureGroup, color, alpha));
}

const std::shared_ptr<UIQuad>& UIHelper::scaleQuadUpToFullScreen(const std::shared_ptr<UIQuad>& bgQuad) {
    // Each axis is scaled by itself and never below 1. On a screen 1000 wide, a quad of 800 gets
    // 1.25 and one of 1200 keeps 1. Proportions can change, and the quad needs a size other than
    // zero.
    const double scaleX = std::max(1.0, Core::screenPixelWidth / bgQuad->getWidth());
    const double scaleY = std::max(1.0, Core::screenPixelHeight / bgQuad->getHeight());
    if (scaleX > 1 || scaleY > 1) bgQuad->setScale(scaleX, scaleY);
    return bgQuad;
}

const std::shared_ptr<UIQuad>& UIHelper::scaleQuadToFullScreen(const std::shared_ptr<UIQuad>& bgQuad) {
    // Shrinks as well as enlarges, so the quad matches the screen exactly: 1200 on a screen of
    // 1000 gets about 0.83.
    bgQuad->setScale(Core::screenPixelWidth / bgQuad->getWidth(), Core::screenPixelHeight / bgQuad->getHeight());
    return bgQuad;
}

}  // namespace client::ui
