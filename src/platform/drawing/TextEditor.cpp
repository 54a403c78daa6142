/*
 * Turns keys, presses and typed text into edits and caret moves in a text field, and draws the
 * caret and the selection. The selection is the stretch between an anchor and the caret; where the
 * two are equal there is none. Typing and deleting both end in replace(), which changes the
 * field's text, drops its layout and then moves the caret. Moves go through moveTo(), which holds
 * the caret within the text and scrolls it into view. Positions are gaps between characters, from
 * 0 to the text's length.
 */
#include "platform/drawing/TextEditor.h"

#include <cmath>

#include "base/Text.h"
#include "platform/Clock.h"
#include "platform/drawing/Canvas.h"
#include "platform/drawing/TextField.h"

namespace platform::drawing {

namespace {

constexpr Milliseconds BLINK = 530ms;  // that the caret shows, and hides
constexpr double CARET_WIDTH = 1.5;

bool isLetter(char32_t character) {
    return !base::text::isBlank(character);
}

// Whether `list`, with its ranges, names the character.
bool names(std::u32string_view list, char32_t character) {
    // In "0-9A-F" the first step sees a range up to '9' and jumps to 'A'. A hyphen at either end
    // of the list stands for itself, since a range needs a character on both sides.
    for (std::size_t i = 0; i < list.size(); ++i) {
        const bool isRange = i + 2 < list.size() && list[i + 1] == U'-';
        const char32_t end = isRange ? list[i + 2] : list[i];
        if (character >= list[i] && character <= end) return true;
        if (isRange) i += 2;
    }
    return false;
}

}  // namespace

TextEditor::TextEditor(TextField& field) : _field(field) {}

// Dots are put in when the text is laid out, so the layout has to be made again.
void TextEditor::setPassword(bool isPassword) {
    _isPassword = isPassword;
    _field.changed();
}

void TextEditor::setFocus(bool hasFocus) {
    if (_hasFocus == hasFocus) return;
    _hasFocus = hasFocus;
    showCaret();
    (hasFocus ? signalFocusIn : signalFocusOut).dispatch(_field);
}

std::u32string TextEditor::admitted(std::string_view text) const {
    const std::u32string list = base::text::decode(allowed);
    std::u32string result;
    for (char32_t character : base::text::decode(text)) {
        // A field of a single line turns breaks into blanks, which must then pass the list like
        // other characters. In a multiline field a break passes whatever the list says. Other
        // control characters are dropped, so "\r\n" arrives as one break.
        const bool isBreak = character == U'\n' && _field._isMultiline;
        if (character == U'\n' && !isBreak) character = U' ';
        if (character < U' ' && !isBreak) continue;
        if (list.empty() || isBreak || names(list, character)) result += character;
    }
    if (maxChars > 0) {
        // The selection is about to go, so it doesn't count. With maxChars 10, a length of 8 and 3
        // selected, 5 are kept and 5 more fit. The inner min keeps the subtraction from wrapping
        // when the program has set a longer text.
        const std::size_t kept = _field.length() - (last() - first());
        result.resize(std::min(result.size(), maxChars - std::min(maxChars, kept)));
    }
    return result;
}

void TextEditor::type(std::string_view text) {
    if (!isEditable) return;
    const std::u32string with = admitted(text);
    // If nothing is admitted, the selection stays instead of being deleted.
    if (!with.empty()) replace(first(), last() - first(), with);
}

void TextEditor::replace(std::size_t from, std::size_t count, std::u32string_view with) {
    // Backspace at the very start ends here, without a signal.
    if (count == 0 && with.empty()) return;
    _field._text.replace(from, count, with, _field._format);
    // This must precede moveTo(), which measures the caret in the layout of the new text. The
    // signal comes last, so that listeners find text and caret in agreement.
    _field.changed();
    moveTo(from + with.size(), false);
    signalChange.dispatch(_field);
}

void TextEditor::press(Key key, bool selects, bool byWords) {
    // The gap one step or one word away. At either end it is the caret itself, which also keeps
    // the added std::size_t(-1), a step back by wrapping, from going below 0.
    const auto target = [&](int direction) {
        const bool isAtEnd = direction < 0 ? _caret == 0 : _caret == _field.length();
        if (isAtEnd) return _caret;
        return byWords ? wordFrom(_caret, direction) : _caret + std::size_t(direction);
    };
    const bool hasSelection = _anchor != _caret;
    switch (key) {
        case Key::LEFT:
            // Without Shift a selection collapses to its near edge, and no step is taken.
            return moveTo(hasSelection && !selects ? first() : target(-1), selects);
        case Key::RIGHT:
            return moveTo(hasSelection && !selects ? last() : target(1), selects);
        case Key::UP:
            return moveTo(lineFrom(_caret, -1), selects);
        case Key::DOWN:
            return moveTo(lineFrom(_caret, 1), selects);
        case Key::HOME:
            // An x far outside the line makes gapAt() choose the line's first gap, and for END its
            // last.
            return moveTo(_field.layout().gapAt({-1e4, _field.layout().caretBox(_caret).y}), selects);
        case Key::END:
            return moveTo(_field.layout().gapAt({1e4, _field.layout().caretBox(_caret).y}), selects);
        case Key::BACKSPACE:
        case Key::DELETE: {
            if (!isEditable) return;
            const std::size_t other = hasSelection ? _anchor : target(key == Key::DELETE ? 1 : -1);
            return replace(std::min(_caret, other), std::max(_caret, other) - std::min(_caret, other), {});
        }
        case Key::ENTER:
            return _field._isMultiline ? type("\n") : signalEnter.dispatch(_field);
    }
}

// Skips blanks first and then the word behind them, so it stops at the word's far edge. In "one
// two", going left from 7 gives 4, and going right from 3 gives 7.
std::size_t TextEditor::wordFrom(std::size_t index, int direction) const {
    const std::u32string& text = _field._text.characters;
    const auto isWordAhead = [&](bool wanted) {
        const bool isInside = direction < 0 ? index > 0 : index < text.size();
        return isInside && isLetter(text[direction < 0 ? index - 1 : index]) == wanted;
    };
    while (isWordAhead(false)) index += std::size_t(direction);
    while (isWordAhead(true)) index += std::size_t(direction);
    return index;
}

std::size_t TextEditor::lineFrom(std::size_t index, int direction) const {
    const TextLayout& layout = _field.layout();
    const std::size_t line = layout.lineOf(index);
    if (direction < 0 && line == 0) return 0;
    if (direction > 0 && line + 1 == layout.lines().size()) return _field.length();
    // Aims at the caret's x on the top edge of the neighbouring line, which gapAt() counts as part
    // of that line.
    return layout.gapAt({layout.caretBox(index).x, layout.lines()[line + std::size_t(direction)].y});
}

void TextEditor::pressAt(const base::geom::Point& point, bool selects) {
    // The origin includes the scroll, so the press meets the text where it is shown.
    moveTo(_field.layout().gapAt(point - _field.origin()), selects);
}

void TextEditor::select(std::size_t anchor, std::size_t caret) {
    // The anchor is bounded here, the caret in moveTo(), which leaves the anchor alone when it
    // selects.
    _anchor = std::min(anchor, _field.length());
    moveTo(caret, true);
}

void TextEditor::selectAll() {
    select(0, _field.length());
}

std::string TextEditor::selectedText() const {
    if (_isPassword) return {};
    return base::text::encode(std::u32string_view(_field._text.characters).substr(first(), last() - first()));
}

void TextEditor::moveTo(std::size_t caret, bool selects) {
    _caret = std::min(caret, _field.length());
    if (!selects) _anchor = _caret;
    showCaret();
}

void TextEditor::textSet() {
    // Old positions could lie behind the end of a shorter text. The scroll goes back to the start,
    // not to the caret.
    _anchor = _caret = _field.length();
    _scroll = {};
}

void TextEditor::showCaret() {
    // Restarts the blinking, so that a caret that has just moved is visible.
    _blinksFrom = Clock::now();
    if (_field.fitsText()) return;
    const base::geom::Rectangle caret = _field.layout().caretBox(_caret);
    const double width = std::max(_field.width() - 2 * TextField::GUTTER - CARET_WIDTH, 0.0);
    // At least the caret's height, so that the lower bound of the clamp below can't exceed the
    // upper.
    const double height = std::max(_field.height() - 2 * TextField::GUTTER, caret.height);
    // Scrolls only as far as needed. In a field 100 wide the view is 94.5: a caret at 120 moves
    // the scroll from 0 to 25.5, and going back to 10 then moves it to 10.
    _scroll.x = std::max(std::clamp(_scroll.x, caret.x - width, caret.x), 0.0);
    _scroll.y = std::max(std::clamp(_scroll.y, caret.bottom() - height, caret.y), 0.0);
}

void TextEditor::paintSelection(_cairo* context) const {
    if (!_hasFocus || _anchor == _caret) return;
    cairo_set_source_rgba(context, 0.2, 0.55, 1, 0.4);
    const TextLayout& layout = _field.layout();
    for (std::size_t i = layout.lineOf(first()); i <= layout.lineOf(last()); ++i) {
        const TextLayout::Line& line = layout.lines()[i];
        // A line where the selection starts or ends is cut at that gap; lines between are covered
        // from edge to edge.
        const double left = first() > line.first ? layout.caretBox(first()).x : line.x;
        const double right = last() < line.first + line.length ? layout.caretBox(last()).x : line.x + line.width;
        cairo_rectangle(context, left, line.y, right - left, line.ascent + line.descent);
    }
    // One fill for all lines, so that the translucent colour isn't doubled where lines overlap.
    cairo_fill(context);
}

void TextEditor::paintCaret(_cairo* context) const {
    // At 600 ms the quotient has passed 1 and the caret is hidden; at 1100 ms it has passed 2, the
    // remainder is below 1 and it shows again.
    if (!_hasFocus || !isEditable || std::fmod((Clock::now() - _blinksFrom) / BLINK, 2) >= 1) return;
    const base::geom::Rectangle caret = _field.layout().caretBox(_caret);
    setColor(context, _field._format.color.value_or(0));
    cairo_rectangle(context, caret.x, caret.y, CARET_WIDTH, caret.height);
    cairo_fill(context);
}

}  // namespace platform::drawing
