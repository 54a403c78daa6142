#pragma once
#include <algorithm>
#include <cstddef>
#include <string>

#include "base/Signal.h"
#include "base/geom/Point.h"
#include "platform/Clock.h"

struct _cairo;

namespace platform::drawing {

class TextField;

// What makes a text field one to write in: caret, selection, keys and typed text. The window hands it the player's
// input; the field draws what it shows. It belongs to its field.
class TextEditor {
public:
    enum class Key { LEFT, RIGHT, UP, DOWN, HOME, END, BACKSPACE, DELETE, ENTER };

    explicit TextEditor(TextField& field);

    // What it lets in. They hold for what the player writes, not for what the program sets.
    std::size_t maxChars = 0;  // 0: any number
    std::string allowed;       // characters and ranges such as "0-9A-F"; empty: all
    bool isEditable = true;

    // Wishes to an on-screen keyboard: "default", "email", "number", "contact"; "default", "next", "done", "go".
    std::string softKeyboardType = "default";
    std::string returnKeyLabel = "default";

    // What the player did.
    base::Signal<TextField&> signalChange;
    base::Signal<TextField&> signalEnter;  // in a field of a single line
    base::Signal<TextField&> signalFocusIn;
    base::Signal<TextField&> signalFocusOut;

    void setPassword(bool isPassword);  // shows dots
    bool isPassword() const { return _isPassword; }

    void setFocus(bool hasFocus);
    bool hasFocus() const { return _hasFocus; }

    void type(std::string_view text);                                 // takes the selection's place; also for pasting
    void press(Key key, bool selects = false, bool byWords = false);  // with Shift, with Control
    void pressAt(const base::geom::Point& point, bool selects);       // in the field's coordinates

    void select(std::size_t anchor, std::size_t caret);
    void selectAll();
    std::size_t caret() const { return _caret; }
    std::string selectedText() const;  // nothing of a password

private:
    friend class TextField;

    std::size_t first() const { return std::min(_anchor, _caret); }
    std::size_t last() const { return std::max(_anchor, _caret); }
    void replace(std::size_t from, std::size_t count, std::u32string_view with);
    std::u32string admitted(std::string_view text) const;
    std::size_t wordFrom(std::size_t index, int direction) const;
    std::size_t lineFrom(std::size_t index, int direction) const;
    void moveTo(std::size_t caret, bool selects);
    void textSet();  // by the program
    void showCaret();

    base::geom::Point scroll() const { return _scroll; }
    void paintSelection(_cairo* context) const;
    void paintCaret(_cairo* context) const;

    TextField& _field;
    std::size_t _anchor = 0;
    std::size_t _caret = 0;
    bool _hasFocus = false;
    bool _isPassword = false;
    Milliseconds _blinksFrom = 0ms;
    base::geom::Point _scroll;  // how far the lines have moved left and up
};

}  // namespace platform::drawing
