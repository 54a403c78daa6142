#pragma once
#include <limits>

#include "platform/drawing/Filter.h"
#include "zel/gpustage/s2d/Quad2d.h"

namespace platform::drawing {
class TextField;
struct TextFormat;
}  // namespace platform::drawing
namespace zel::gpustage::texture {
class TextureGroup;
}

namespace zel::gpustage::s2d {

// A text in any font, with filters: a text field drawn into a texture whenever the text changes. That of its first
// frame is packed with others, later ones get pages of their own, so that a text that keeps changing frees them.
class Text2d : public Quad2d {
public:
    // How a text comes down to the fit width; numbers that other classes share only in part.
    enum FitMode : unsigned { NO_FIT = 1, DOT_FIT = 2, SCALE_FIT = 3, SCALEX_FIT = 4 };

    explicit Text2d(std::shared_ptr<texture::TextureGroup> textureGroup, bool dynamic = false);

    void setText(const std::string& text);  // with markup

    // These two render nothing, or again at once.
    void setFitMode(unsigned fitMode, double fitWidth) { _fitMode = fitMode, _fitWidth = fitWidth; }
    void updateFitWidth(double fitWidth);

    // Seen from the next rendering on.
    void setLineWidth(double lineWidth);
    void setAlign(const std::string& align);
    void setAutoSize(const std::string& value);
    void setFilter(platform::drawing::FilterList filter);
    void setFormat(const platform::drawing::TextFormat& format, bool isDeviceFont, bool forAnimation = false);
    void setDynamic() { _dynamic = true; }
    void setQuality(double quality) { _quality = quality; }

    // Seen at once.
    void setMultiline(bool value, bool wrap = true, double wrapWidth = 0);
    void setTextColor(std::uint32_t color);
    void setLeading(double value);
    void setLetterSpacing(double value);
    void setFontSize(double size);
    void setFont(const std::string& name, bool isDeviceFont, bool forAnimation = false);

    // As last rendered: the size after the fit, with room for the filters.
    double getTextWidth() const { return _textWidth; }
    double getTextHeight() const { return _textHeight; }
    double getDownScaleX() const { return _downScaleX; }
    double getDownScaleY() const { return _downScaleY; }
    double getDecent() const { return _descent; }  // of the first line

    void render(RenderProcess& process) override;

    std::uint32_t getTextColor() const;
    platform::drawing::TextField& getTextField() const { return *_textField; }

private:
    void change(const platform::drawing::TextFormat& format);
    void setFontKind(bool isDeviceFont, bool forAnimation);
    void redraw();
    void renderText();

    std::shared_ptr<texture::TextureGroup> _textureGroup;
    std::shared_ptr<platform::drawing::TextField> _textField;
    unsigned _fitMode = 0;
    double _fitWidth = std::numeric_limits<double>::quiet_NaN();
    double _quality = 1;
    bool _dynamic;
    bool _forAnimation = false;  // moves smoothly; other texts stand on whole pixels
    double _textWidth = 0;
    double _textHeight = 0;
    double _downScaleX = 1;
    double _downScaleY = 1;
    double _descent = 0;
};

}  // namespace zel::gpustage::s2d
