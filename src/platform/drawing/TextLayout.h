#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"
#include "platform/drawing/TextFormat.h"

struct _cairo;

namespace platform::drawing {

// A styled text broken into lines, measured, and ready to be painted. Its origin is the top left corner of the lines;
// characters are counted from 0.
class TextLayout {
public:
    struct Options {
        std::optional<double> width;  // in which lines are aligned; without it, in that of the widest
        bool wraps = false;           // at the width
        bool isMultiline = false;     // otherwise line breaks show as blanks
        bool isEmbedded = true;       // in the formats' own faces; in the plain one otherwise
        char32_t mask = 0;            // shown in the place of every character
        bool snapsToPixels = true;    // baselines sit on whole pixels: crisper, but text that moves would tremble
    };

    struct Line {
        std::size_t first = 0;
        std::size_t length = 0;  // without the line break
        double x = 0;
        double y = 0;
        double width = 0;
        double ascent = 0;
        double descent = 0;
        double leading = 0;
        double leftMargin = 0;  // with the indent
        double rightMargin = 0;
        double align = 0;  // from 0, left, to 1, right
    };

    // Text without characters has one line, as high as `format` makes it.
    TextLayout(const StyledText& text, const TextFormat& format, const Options& options);
    ~TextLayout();

    const std::vector<Line>& lines() const { return _lines; }
    double textWidth() const { return _textWidth; }  // of the widest line
    double fullWidth() const { return _fullWidth; }  // with its margins
    double height() const { return _height; }
    base::geom::Rectangle ink() const;  // what the glyphs cover: some reach beyond their lines

    std::optional<std::size_t> characterAt(const base::geom::Point& point) const;
    // From the pen's place before the character to that behind it, as high as its line; empty for a line break.
    base::geom::Rectangle characterBox(std::size_t index) const;
    std::size_t lineOf(std::size_t index) const;
    // The gap between characters that is nearest, for a caret.
    std::size_t gapAt(const base::geom::Point& point) const;
    // The gap before a character, without width and as high as its line.
    base::geom::Rectangle caretBox(std::size_t index) const;

    void paint(_cairo* context) const;

private:
    struct Row;

    void addParagraph(std::size_t first, std::size_t count);
    std::unique_ptr<Row> layOut(std::size_t first, std::size_t count) const;
    std::vector<double> widthsOf(const Row& row) const;
    void addLine(std::unique_ptr<Row> row, std::size_t length, const TextFormat& paragraph, double indent);
    void growTo(const TextFormat& format, Line& line) const;
    void placeLines();
    double toUnits(int pangoUnits) const;
    int toPango(double units) const;

    const StyledText& _text;
    const TextFormat& _format;
    Options _options;
    double _scale = 1;
    std::vector<Line> _lines;
    std::vector<std::unique_ptr<Row>> _rows;  // one for each line
    double _textWidth = 0;
    double _fullWidth = 0;
    double _height = 0;
};

}  // namespace platform::drawing
