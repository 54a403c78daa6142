#pragma once
#include "Vocabulary.h"
#include "platform/drawing/Filter.h"

namespace platform::drawing {
class TextField;
}

namespace client::ui {

// How a text that no longer holds is struck through.
struct StruckText {
    double fontAlpha = 1;
    double scaleRatio = 1;
    unsigned align = 1;  // of the text and its lines, as the layout counts
    double lineAlpha = 1;
    std::uint32_t lineColor = 0xFFFFFF;
    double lineAngle = -5;  // degrees
    double lineThickness = 7;
    bool doubleLine = false;
};

// Makes the layout's texts and fills. A text is made, then set up with its style:
//
//     UIHelper::createText(textureGroup)->setFitMode(UIText::SCALE_FIT, 200);
//     UIHelper::setup(style, "Free spins");
//     box->addChild(UIHelper::getText());
//
// The text that was made last is remembered until the current event ends.
class UIHelper {
public:
    using Text = std::shared_ptr<UIText>;
    using Box = std::shared_ptr<UIBox>;

    static Text createText(std::shared_ptr<TextureGroup> textureGroup, bool dynamic = false, std::string id = {});
    static const Text& getText() { return _lastCreatedText; }
    // Without a text, the one that was made last: to style it twice is an error. An empty label leaves what it says.
    static void setup(const TextStyle& style, const std::string& label = {}, IText* text = nullptr);
    // The look of a text within a drawing.
    static void copyStyle(std::shared_ptr<const zel::font::FontItem> font,
                          const platform::drawing::TextField& textfield, IText* text = nullptr);

    // These multiply the size of the style that they are given, for all its later users as well.
    static Text getBuiltText(const std::string& label, std::shared_ptr<TextureGroup> textureGroup,
                             const TextStyle& style, double fontAlpha = 1, double scaleRatio = 1, double maxWidth = -1);
    // In glyphs for just the characters of its label.
    static std::shared_ptr<UIBitmapText> getBuiltBitmapText(
        const std::string& label, std::shared_ptr<TextureGroup> textureGroup, const TextStyle& style,
        double fontAlpha = 1, double scaleRatio = 1,
        std::optional<platform::drawing::FilterList> bgFilters = std::nullopt);

    // A text with a line through it, or two that cross.
    static Box drawLineText(const std::string& label, std::shared_ptr<TextureGroup> textureGroup,
                            const TextStyle& style, const StruckText& look = {});
    // With a cross over it that reaches a little beyond.
    static Box drawCrossLineText(const std::string& label, std::shared_ptr<TextureGroup> textureGroup,
                                 const TextStyle& style, const StruckText& look = {}, double crossWidth = 4);

    static std::shared_ptr<UISolidFill> createSolidFill(const std::shared_ptr<TextureGroup>& textureGroup,
                                                        std::uint32_t color, double alpha = 1);

    // Each axis on its own, to the screen's size in pixels; the first only enlarges.
    static const std::shared_ptr<UIQuad>& scaleQuadUpToFullScreen(const std::shared_ptr<UIQuad>& bgQuad);
    static const std::shared_ptr<UIQuad>& scaleQuadToFullScreen(const std::shared_ptr<UIQuad>& bgQuad);

private:
    static inline Text _lastCreatedText;
    static inline bool _lastCreatedTextStyled = false;
};

}  // namespace client::ui
