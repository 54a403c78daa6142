/*
 * Holds styled text with its settings and answers questions of size and position from a layout
 * that is made on demand. Setters store their value and call changed(), which discards the layout;
 * the next measurement or painting builds it anew through layout(). The layout knows nothing of
 * the field's edges or scrolling, so origin() converts between its coordinates and the field's. An
 * editor, once enabled, shares the text and the layout, and is told when the program sets a new
 * text.
 */
#include "platform/drawing/TextField.h"

#include <cmath>

#include <cairo.h>

#include "base/Text.h"
#include "platform/drawing/Fonts.h"
#include "platform/drawing/Markup.h"
#include "platform/drawing/TextEditor.h"

namespace platform::drawing {

namespace {

constexpr double DEFAULT_SIDE = 100;

}  // namespace

TextField::TextField() {
    _format.font = Fonts::PLAIN;
    _format.size = 12;
    _format.color = 0;
    _format.align = "left";
}

// Defined here because the held TextEditor is only declared in the header, and deleting it needs
// the full type.
TextField::~TextField() = default;

void TextField::setText(std::string_view plain) {
    _text = {};
    _text.append(base::text::decode(plain), _format);
    changed();
    if (_editor) _editor->textSet();
}

void TextField::setMarkup(std::string_view markup) {
    _text = readMarkup(markup, _format);
    changed();
    if (_editor) _editor->textSet();
}

std::string TextField::text() const {
    return base::text::encode(_text.characters);
}

void TextField::setDefaultFormat(const TextFormat& format) {
    _format.apply(format);
    // Text that is there keeps its own formats; an empty field takes its measures from the default
    // one.
    if (length() == 0) changed();
}

void TextField::applyFormat(const TextFormat& format) {
    _text.applyFormat(format, 0, length());
    changed();
}

void TextField::setMultiline(bool isMultiline) {
    _isMultiline = isMultiline;
    changed();
}

void TextField::setWordWrap(bool wraps) {
    _wraps = wraps;
    changed();
}

void TextField::setEmbedded(bool isEmbedded) {
    _isEmbedded = isEmbedded;
    changed();
}

void TextField::setForAnimation(bool isForAnimation) {
    _isForAnimation = isForAnimation;
    changed();
}

void TextField::setAutoSize(std::string_view autoSize) {
    // Measured before the mode changes, as changed() shifts x by the difference. A field 100 wide,
    // set to "right" with a text that needs 60, moves x by 40, and its right edge stays.
    _placedWidth = width();
    _autoSize = autoSize;
    changed();
}

void TextField::setWidth(double width) {
    _width = width;
    changed();
}

void TextField::setHeight(double height) {
    _height = height;
    changed();
}

// A fitted field measures whole units, so that a texture made of it is shown pixel by pixel.
double TextField::width() const {
    // A wrapping field keeps its set width even when it fits its text; only the height then
    // follows the lines.
    const bool isFitted = fitsText() && !isWrapping();
    return isFitted ? std::ceil(layout().fullWidth() + 2 * GUTTER) : _width.value_or(DEFAULT_SIDE);
}

double TextField::height() const {
    return fitsText() ? std::ceil(layout().height() + 2 * GUTTER) : _height.value_or(DEFAULT_SIDE);
}

void TextField::changed() {
    _painting = nextPainting();
    // Must come before width(), which would otherwise measure the old text.
    _layout.reset();
    const double share = _autoSize == "center" ? 0.5 : _autoSize == "right" ? 1 : 0;
    if (share == 0) return;
    const double now = width();
    // A centred field that grows from 50 to 70 moves 10 to the left, and its middle stays.
    x -= (now - _placedWidth) * share;
    _placedWidth = now;
}

const TextLayout& TextField::layout() const {
    if (!_layout) {
        TextLayout::Options options;
        // The exact opposite of the condition in width(). There the width comes from the layout,
        // here the layout's width comes from the field; if both held at once, the two would call
        // each other without end.
        if (!fitsText() || isWrapping()) options.width = std::max(width() - 2 * GUTTER, 0.0);
        options.wraps = isWrapping();
        options.isMultiline = _isMultiline;
        options.isEmbedded = _isEmbedded;
        options.mask = _editor && _editor->isPassword() ? U'\u2022' : 0;
        options.snapsToPixels = !_isForAnimation;
        _layout = std::make_unique<TextLayout>(_text, _format, options);
    }
    return *_layout;
}

base::geom::Point TextField::origin() const {
    const base::geom::Point corner{GUTTER, GUTTER};
    return _editor ? corner - _editor->scroll() : corner;
}

std::optional<std::size_t> TextField::characterAt(const base::geom::Point& point) const {
    return layout().characterAt(point - origin());
}

std::optional<base::geom::Rectangle> TextField::characterBounds(std::size_t index) const {
    base::geom::Rectangle box = layout().characterBox(index);
    // Line breaks, and indices behind the end, have an empty box.
    if (box.isEmpty()) return std::nullopt;
    box.x += origin().x;
    box.y += origin().y;
    return box;
}

base::geom::Rectangle TextField::inkBounds() const {
    base::geom::Rectangle ink = layout().ink();
    ink.x += origin().x;
    ink.y += origin().y;
    return ink;
}

base::geom::Rectangle TextField::bounds() const {
    const base::geom::Rectangle field{0, 0, width(), height()};
    // paint() clips such a field, so no letter shows outside its rectangle.
    if (!fitsText()) return field;
    const base::geom::Rectangle ink = inkBounds();
    // Rounded outwards, so that partly covered units count as well.
    return field.united(base::geom::Rectangle::between(std::floor(ink.left()), std::floor(ink.top()),
                                                       std::ceil(ink.right()), std::ceil(ink.bottom())));
}

void TextField::paint(_cairo* context) {
    cairo_save(context);
    if (!fitsText()) {
        // Clipped before the translation, so that the window stays put while the lines scroll
        // beneath it.
        cairo_rectangle(context, 0, 0, width(), height());
        cairo_clip(context);
    }
    const base::geom::Point corner = origin();
    cairo_translate(context, corner.x, corner.y);
    if (_editor) _editor->paintSelection(context);
    layout().paint(context);
    if (_editor) _editor->paintCaret(context);
    cairo_restore(context);
}

// Later calls give the same editor, with its caret and settings.
TextEditor& TextField::enableInput() {
    if (!_editor) _editor = std::make_unique<TextEditor>(*this);
    return *_editor;
}

}  // namespace platform::drawing
