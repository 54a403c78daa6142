#pragma once
#include <optional>

#include "platform/drawing/DisplayObject.h"
#include "platform/drawing/TextLayout.h"

namespace platform::drawing {

class TextEditor;

// A block of text that lays itself out. Its lines stand GUTTER inside its edges. It measures as it stands: nothing
// needs to be drawn first. The player may write into it once it has an editor.
class TextField : public DisplayObject {
public:
    static constexpr double GUTTER = 2;

    TextField();
    ~TextField() override;

    // The text takes the default format; markup (see readMarkup) may differ from it in places.
    void setText(std::string_view plain);
    void setMarkup(std::string_view markup);
    std::string text() const;
    std::size_t length() const { return _text.characters.size(); }

    // Attributes that `format` leaves unset stay as they are. applyFormat() changes the text that is there.
    void setDefaultFormat(const TextFormat& format);
    const TextFormat& defaultFormat() const { return _format; }
    void applyFormat(const TextFormat& format);

    void setMultiline(bool isMultiline);  // line breaks count; otherwise they show as blanks
    void setWordWrap(bool wraps);         // at the width, if one was ever set
    bool wordWrap() const { return _wraps; }
    void setEmbedded(bool isEmbedded);  // drawn in the faces of its formats; in the device's plain one otherwise
    bool isEmbedded() const { return _isEmbedded; }
    void setForAnimation(bool isForAnimation);  // text that moves: its letters don't cling to whole pixels

    // "none" keeps the size that was set and cuts off the rest. "left", "center" and "right" fit the field to its text:
    // that edge, or the middle, stays where it is.
    void setAutoSize(std::string_view autoSize);
    void setWidth(double width);
    void setHeight(double height);
    double width() const;
    double height() const;

    double textWidth() const { return layout().textWidth(); }  // of the widest line
    double textHeight() const { return layout().height(); }
    const std::vector<TextLayout::Line>& lines() const { return layout().lines(); }

    // In the field's coordinates. No character is there: nothing.
    std::optional<std::size_t> characterAt(const base::geom::Point& point) const;
    std::optional<base::geom::Rectangle> characterBounds(std::size_t index) const;

    base::geom::Rectangle inkBounds() const;  // what the letters cover

    // The field's rectangle, and the letters that reach beyond it.
    base::geom::Rectangle bounds() const override;
    void paint(_cairo* context) override;
    std::uint64_t painting() const override { return _editor ? 0 : _painting; }  // a caret blinks

    // Makes it a field to write in.
    TextEditor& enableInput();
    TextEditor* editor() const { return _editor.get(); }

private:
    friend class TextEditor;

    const TextLayout& layout() const;
    void changed();
    bool fitsText() const { return _autoSize != "none"; }
    bool isWrapping() const { return _wraps && (_width || !fitsText()); }
    base::geom::Point origin() const;  // where the lines begin

    StyledText _text;
    TextFormat _format;
    std::string _autoSize = "none";
    std::optional<double> _width;
    std::optional<double> _height;
    double _placedWidth = 0;  // the width at which x was last put in order
    bool _isMultiline = false;
    bool _wraps = false;
    bool _isEmbedded = false;
    bool _isForAnimation = false;
    std::unique_ptr<TextEditor> _editor;
    std::uint64_t _painting = nextPainting();
    mutable std::unique_ptr<TextLayout> _layout;  // made when it is asked for
};

}  // namespace platform::drawing
