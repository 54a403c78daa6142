/*
 * Breaks styled text into lines with Pango, measures them and paints them with Cairo. The
 * constructor picks a common scale, splits the text into paragraphs, wraps each into lines and
 * finally places them; everything afterwards only reads the result. Each line has its numbers in
 * _lines and its Pango layout at the same index in _rows. Positions travel between character
 * indices, UTF-8 bytes and Pango units, by way of Row and of toUnits() and toPango(). Even an
 * empty text has one line, on which the queries rely.
 */
#include "platform/drawing/TextLayout.h"

#include <cmath>
#include <limits>

#include <pango/pangocairo.h>

#include "base/Text.h"
#include "platform/drawing/Canvas.h"
#include "platform/drawing/Fonts.h"

namespace platform::drawing {

namespace {

// Beyond these a size from markup would only cost memory.
constexpr double SMALLEST = 1;
constexpr double LARGEST = 2000;
constexpr double SIZE = 12;

// Faces without a bold or italic cut get one: strokes thickened and letters slanted by these parts of their size.
constexpr double BOLD = 1.0 / 24;
constexpr double SLANT = 0.2;
constexpr double UNDERLINE = 1.0 / 14;

// Pango opens a face anew for every size, which takes milliseconds. So each text is laid out as if its largest letters
// had this size, and scaled.
constexpr double LAID_OUT_SIZE = 64;

// Text is laid out unhinted, so that it keeps its proportions at every scale at which it is drawn.
PangoContext* context() {
    // Made at the first call and kept for as long as the program runs.
    static PangoContext* const shared = [] {
        PangoContext* made = pango_font_map_create_context(Fonts::map());
        cairo_font_options_t* options = cairo_font_options_create();
        cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
        cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
        cairo_font_options_set_antialias(options, CAIRO_ANTIALIAS_GRAY);
        pango_cairo_context_set_font_options(made, options);
        cairo_font_options_destroy(options);
        // Positions are scaled after layout, so rounding them to whole pixels here would show as
        // uneven gaps.
        pango_context_set_round_glyph_positions(made, FALSE);
        pango_context_set_language(made, pango_language_from_string("en"));
        return made;
    }();
    return shared;
}

double sizeOf(const TextFormat& format) {
    const double size = format.size.value_or(SIZE);
    // Tested first because a clamp lets NaN through. An infinite size also becomes the usual one
    // and not the largest.
    return std::isfinite(size) ? std::clamp(size, SMALLEST, LARGEST) : SIZE;
}

// Owns a Pango description for as long as it lives; a copy would free it twice.
struct FontDescription {
    FontDescription(const TextFormat& format, bool isEmbedded, double size) : held(pango_font_description_new()) {
        const bool isKnown = isEmbedded && format.font && Fonts::has(*format.font);
        // The plain family follows the wanted one, so that Pango can borrow the characters that it
        // lacks.
        const std::string families = isKnown ? *format.font + "," + Fonts::PLAIN : Fonts::PLAIN;
        pango_font_description_set_family(held, families.c_str());
        pango_font_description_set_absolute_size(held, size * PANGO_SCALE);
    }
    ~FontDescription() { pango_font_description_free(held); }
    FontDescription(const FontDescription&) = delete;
    FontDescription& operator=(const FontDescription&) = delete;

    PangoFontDescription* held;
};

// Where a line's letters stand: on a whole row of pixels if the text lies upright or on its side.
double snapped(double baseline, cairo_t* cairo) {
    cairo_matrix_t matrix;
    cairo_get_matrix(cairo, &matrix);
    const double along = matrix.yx == 0 ? matrix.yy : matrix.xx == 0 ? matrix.xy : 0;
    const double start = matrix.yx == 0 ? matrix.y0 : matrix.x0;
    return along == 0 ? baseline : (std::round(baseline * along + start) - start) / along;
}

// As outlines and not as cached pictures of glyphs: these only stand on whole pixels, which spaces small text unevenly.
void paintRun(cairo_t* cairo, PangoFont* font, std::span<const cairo_glyph_t> glyphs, const TextFormat& format,
              const base::geom::Point& start, double width) {
    setColor(cairo, format.color.value_or(0));
    const double size = sizeOf(format);
    cairo_scaled_font_t* scaled = pango_cairo_font_get_scaled_font(PANGO_CAIRO_FONT(font));
    if (scaled && !glyphs.empty()) {
        // Replaces the size of the layout by the real one. The slant is negative because y grows
        // downwards: what stands above the baseline leans to the right.
        const cairo_matrix_t matrix{size, 0, format.italic.value_or(false) ? -SLANT * size : 0, size, 0, 0};
        cairo_set_font_face(cairo, cairo_scaled_font_get_font_face(scaled));
        cairo_set_font_matrix(cairo, &matrix);
        cairo_font_options_t* options = cairo_font_options_create();
        // Carries the unhinted settings of the shared context over to this drawing.
        cairo_scaled_font_get_font_options(scaled, options);
        cairo_set_font_options(cairo, options);
        cairo_font_options_destroy(options);
        cairo_new_path(cairo);
        cairo_glyph_path(cairo, glyphs.data(), int(glyphs.size()));
        if (format.bold.value_or(false)) {
            cairo_set_line_width(cairo, size * BOLD);
            cairo_set_line_join(cairo, CAIRO_LINE_JOIN_ROUND);
            // The stroke runs along the outline, half of it outside, and so widens the letter; the
            // path is preserved for the fill that follows.
            cairo_stroke_preserve(cairo);
        }
        cairo_fill(cairo);
    }
    // Outside the test for glyphs, so that blanks are underlined too. At size 14 the line is 1
    // thick and starts 1 below the baseline.
    if (format.underline.value_or(false)) {
        cairo_rectangle(cairo, start.x, start.y + size * UNDERLINE, width, size * UNDERLINE);
        cairo_fill(cairo);
    }
}

}  // namespace

// A line as Pango lays it out, without the blanks that hang over its end.
struct TextLayout::Row {
    Row() = default;
    // The destructor gives up the one reference to the layout, so a row can't be copied.
    Row(const Row&) = delete;
    Row& operator=(const Row&) = delete;
    ~Row() { g_object_unref(layout); }

    PangoLayoutLine* line() const { return pango_layout_get_line_readonly(layout, 0); }
    // An index behind the shown text, as in blanks that were cut off, gives the end. An index
    // before `first` would wrap and end there too, so callers pick the row with lineOf().
    int byteOf(std::size_t index) const { return bytes[std::min(index - first, bytes.size() - 1)]; }
    std::size_t characterOf(int byte) const {
        // The starts ascend, so they can be searched. For "é1" they are 0, 2 and 3: byte 2 gives
        // the second character.
        return first + std::size_t(std::lower_bound(bytes.begin(), bytes.end(), byte) - bytes.begin());
    }

    std::size_t first = 0;
    std::vector<int> bytes;  // where each character starts, and the end
    PangoLayout* layout = nullptr;
};

TextLayout::TextLayout(const StyledText& text, const TextFormat& format, const Options& options)
    : _text(text), _format(format), _options(options) {
    // The largest size decides. With sizes 12 and 32 the scale is 0.5, so they are laid out at 24
    // and 64. Without text the default format decides.
    _scale = (text.runs.empty() ? sizeOf(format) : SMALLEST) / LAID_OUT_SIZE;
    for (const StyledText::Run& run : text.runs) _scale = std::max(_scale, sizeOf(run.format) / LAID_OUT_SIZE);

    const std::u32string& all = text.characters;
    std::size_t first = 0;
    for (std::size_t i = 0; i < all.size() && options.isMultiline; ++i) {
        if (all[i] != U'\n' && all[i] != U'\r') continue;
        addParagraph(first, i - first);
        // "\r\n" counts as one break: "a\r\nb" gives the paragraphs at 0 and 3, each one character
        // long.
        if (all[i] == U'\r' && i + 1 < all.size() && all[i + 1] == U'\n') ++i;
        first = i + 1;
    }
    // Also runs for an empty rest, so that a text ending in a break has a last, empty line for the
    // caret.
    addParagraph(first, all.size() - first);
    placeLines();
}

// Defined here, where Row is complete, as destroying the rows requires.
TextLayout::~TextLayout() = default;

double TextLayout::toUnits(int pangoUnits) const {
    return double(pangoUnits) / PANGO_SCALE * _scale;
}

int TextLayout::toPango(double units) const {
    // The bound keeps the product within an int: 1e6 times 1024 is about 1.02e9.
    return int(std::lround(std::clamp(units / _scale, -1e6, 1e6) * PANGO_SCALE));
}

std::unique_ptr<TextLayout::Row> TextLayout::layOut(std::size_t first, std::size_t count) const {
    auto row = std::make_unique<Row>();
    row->first = first;
    std::string shown;
    // Puts exactly one character in the place of each, be it a dot or a blank for a break, so that
    // indices into the row match those of the text. A break left in would make Pango begin a
    // second line.
    for (char32_t character : std::u32string_view(_text.characters).substr(first, count)) {
        row->bytes.push_back(int(shown.size()));
        const bool isBreak = character < U' ' || character == U'\u2028' || character == U'\u2029';
        base::text::append(shown, _options.mask ? _options.mask : isBreak ? U' ' : character);
    }
    row->bytes.push_back(int(shown.size()));
    row->layout = pango_layout_new(context());
    pango_layout_set_text(row->layout, shown.data(), int(shown.size()));

    PangoAttrList* attributes = pango_attr_list_new();
    std::size_t start = 0;
    for (std::size_t i = 0; i < _text.runs.size() && start < first + count; ++i) {
        const StyledText::Run& run = _text.runs[i];
        // The part of this run that lies within the row; attributes are given in bytes of the
        // shown text.
        const std::size_t from = std::max(start, first);
        const std::size_t until = std::min(start + run.length, first + count);
        start += run.length;
        if (from >= until) continue;
        const auto add = [&](PangoAttribute* attribute) {
            attribute->start_index = guint(row->byteOf(from));
            attribute->end_index = guint(row->byteOf(until));
            pango_attr_list_insert(attributes, attribute);
        };
        // Pango copies the description, so the temporary may go at the end of the statement.
        // Dividing by the scale undoes what toUnits() multiplies later.
        add(pango_attr_font_desc_new(
            FontDescription(run.format, _options.isEmbedded, sizeOf(run.format) / _scale).held));
        if (run.format.letterSpacing) add(pango_attr_letter_spacing_new(toPango(*run.format.letterSpacing)));
        // Parts the glyphs where the format changes; the colour itself is never used.
        add(pango_attr_foreground_new(guint16(i), guint16(i >> 16), 0));
    }
    pango_layout_set_attributes(row->layout, attributes);
    // The layout holds its own reference by now.
    pango_attr_list_unref(attributes);
    return row;
}

void TextLayout::addParagraph(std::size_t first, std::size_t count) {
    // An empty paragraph has no character of its own and takes the format of the break before it:
    // behind "abc\n" that is index 3.
    const TextFormat* format = _text.formatAt(count > 0 || first == 0 ? first : first - 1);
    if (!format) format = &_format;
    std::unique_ptr<Row> whole = layOut(first, count);
    double indent = format->indent.value_or(0);
    // Without wrapping the paragraph is one line, however long.
    if (!_options.wraps || !_options.width) return addLine(std::move(whole), count, *format, indent);

    const std::vector<double> widths = widthsOf(*whole);
    int breakCount = 0;
    // These belong to the layout of `whole`, which therefore has to stay until the loop is done.
    const PangoLogAttr* breaks = pango_layout_get_log_attrs_readonly(whole->layout, &breakCount);
    const double room = *_options.width - format->leftMargin.value_or(0) - format->rightMargin.value_or(0);
    std::size_t start = 0;
    std::size_t wordStart = 0;  // the last place where the line may end
    // The indent counts as width already used, so only the first line has less room.
    double width = indent;
    // Adds up widths until a line is full. In "aaa bbb", with 10 for each character and room for
    // 50, the second 'b' reaches 60; the line ends at 4, where the word began, and shows 3
    // characters.
    for (std::size_t i = 0; i < count; ++i) {
        if (breaks[i].is_line_break) wordStart = i;
        width += widths[i];
        // A line takes at least one character, even if that is too wide; blanks may hang over its
        // end, and a letter isn't parted from its marks.
        const bool mayEnd = i > start && breaks[i].is_cursor_position && !breaks[i].is_white;
        if (width <= room || !mayEnd) continue;
        // A word too long for a whole line is cut where the room ends.
        const std::size_t end = wordStart > start ? wordStart : i;
        std::size_t shown = end;
        while (shown > start && breaks[shown - 1].is_white) --shown;
        // The row holds only what is shown, while the length includes the blanks, so that each
        // index still belongs to a line.
        addLine(layOut(first + start, shown - start), end - start, *format, indent);
        start = wordStart = end;
        indent = 0;
        width = 0;
        // Goes back to the line's end, as the characters carried over must be measured again for
        // the next one.
        i = end - 1;
    }
    // If nothing was broken off, the layout made at the start serves as it is.
    if (start > 0) whole = layOut(first + start, count - start);
    addLine(std::move(whole), count - start, *format, indent);
}

// Of each character, in the order of reading.
std::vector<double> TextLayout::widthsOf(const Row& row) const {
    std::vector<double> widths(row.bytes.size());
    std::vector<int> ofRun;
    for (GSList* item = row.line()->runs; item; item = item->next) {
        auto* run = static_cast<PangoGlyphItem*>(item->data);
        ofRun.resize(std::size_t(run->item->num_chars));
        pango_glyph_item_get_logical_widths(run, pango_layout_get_text(row.layout), ofRun.data());
        const std::size_t start = row.characterOf(run->item->offset) - row.first;
        // Pango gives these widths in the order of the text even where the run is drawn from right
        // to left.
        for (std::size_t i = 0; i < ofRun.size(); ++i) widths[start + i] = toUnits(ofRun[i]);
    }
    return widths;
}

void TextLayout::addLine(std::unique_ptr<Row> row, std::size_t length, const TextFormat& paragraph, double indent) {
    PangoRectangle extents;
    pango_layout_line_get_extents(row->line(), nullptr, &extents);
    // The width is that of the shown row, without the blanks that `length` may include.
    Line line{.first = row->first, .length = length, .width = toUnits(extents.width)};
    line.leading = paragraph.leading.value_or(0);
    line.leftMargin = paragraph.leftMargin.value_or(0) + indent;
    line.rightMargin = paragraph.rightMargin.value_or(0);
    line.align = paragraph.align == "center" ? 0.5 : paragraph.align == "right" ? 1 : 0;
    std::size_t start = 0;
    for (const StyledText::Run& run : _text.runs) {
        // Whether the run shares at least one character with the line; each one that does may make
        // it taller.
        const bool isOnLine = start < line.first + line.length && start + run.length > line.first;
        if (isOnLine) growTo(run.format, line);
        start += run.length;
    }
    // No run touches an empty line, so the paragraph's format gives it a height.
    if (line.length == 0) growTo(paragraph, line);
    _lines.push_back(line);
    _rows.push_back(std::move(row));
}

// To the measures of the format's own face, so that a borrowed glyph doesn't push the lines apart.
void TextLayout::growTo(const TextFormat& format, Line& line) const {
    // Measured at one fixed size and scaled, so that a face needn't be opened for each size in
    // use.
    const FontDescription wanted(format, _options.isEmbedded, LAID_OUT_SIZE);
    if (PangoFont* font = pango_context_load_font(context(), wanted.held)) {
        cairo_font_extents_t extents;
        cairo_scaled_font_extents(pango_cairo_font_get_scaled_font(PANGO_CAIRO_FONT(font)), &extents);
        const double scale = sizeOf(format) / LAID_OUT_SIZE;
        line.ascent = std::max(line.ascent, extents.ascent * scale);
        line.descent = std::max(line.descent, extents.descent * scale);
        g_object_unref(font);
    }
}

void TextLayout::placeLines() {
    // The first pass finds the widest line, which the second needs for alignment when no width is
    // given.
    for (const Line& line : _lines) {
        _textWidth = std::max(_textWidth, line.width);
        _fullWidth = std::max(_fullWidth, line.leftMargin + line.width + line.rightMargin);
    }
    double y = 0;
    for (Line& line : _lines) {
        const double room = _options.width.value_or(_fullWidth) - line.leftMargin - line.width - line.rightMargin;
        // A centred line of 60 in a width of 100 starts at 20. A line wider than its room starts
        // at its left margin, whatever its alignment.
        line.x = line.leftMargin + std::max(room, 0.0) * line.align;
        line.y = y;
        y += line.ascent + line.descent;
        // Taken before the leading is added, so the last line brings none. Two lines of 14 with a
        // leading of 2 stand at 0 and 16 and make a height of 30.
        _height = std::max(_height, y);
        y += line.leading;
    }
}

// A gap where a line starts belongs to that line. With lines starting at 0 and 4, index 3 is on
// the first and 4 on the second; indices behind the end count to the last.
std::size_t TextLayout::lineOf(std::size_t index) const {
    std::size_t line = 0;
    while (line + 1 < _lines.size() && index >= _lines[line + 1].first) ++line;
    return line;
}

base::geom::Rectangle TextLayout::caretBox(std::size_t index) const {
    const std::size_t number = lineOf(index);
    const Line& line = _lines[number];
    int x = 0;
    pango_layout_line_index_to_x(_rows[number]->line(), _rows[number]->byteOf(index), FALSE, &x);
    return {line.x + toUnits(x), line.y, 0, line.ascent + line.descent};
}

base::geom::Rectangle TextLayout::characterBox(std::size_t index) const {
    const std::size_t number = lineOf(index);
    const Line& line = _lines[number];
    // The break that ends a paragraph lies outside every line's length and has no box.
    if (index >= line.first + line.length) return {};
    const int byte = _rows[number]->byteOf(index);
    int before = 0;
    int behind = 0;
    pango_layout_line_index_to_x(_rows[number]->line(), byte, FALSE, &before);
    // TRUE asks for the far edge of the character, FALSE for the near one.
    pango_layout_line_index_to_x(_rows[number]->line(), byte, TRUE, &behind);
    if (before > behind) std::swap(before, behind);  // it runs to the left
    return {line.x + toUnits(before), line.y, toUnits(behind - before), line.ascent + line.descent};
}

std::optional<std::size_t> TextLayout::characterAt(const base::geom::Point& point) const {
    for (std::size_t i = 0; i < _lines.size(); ++i) {
        const Line& line = _lines[i];
        if (point.y < line.y || point.y >= line.y + line.ascent + line.descent) continue;
        int byte = 0;
        int behind = 0;
        // False when the x lies beside the line's text; then lines further down are tried, as a
        // negative leading can make them overlap.
        if (pango_layout_line_x_to_index(_rows[i]->line(), toPango(point.x - line.x), &byte, &behind)) {
            return _rows[i]->characterOf(byte);
        }
    }
    return std::nullopt;
}

std::size_t TextLayout::gapAt(const base::geom::Point& point) const {
    // Unlike characterAt(), this always finds a line: the first for points above the text, the
    // last for points below.
    std::size_t number = 0;
    while (number + 1 < _lines.size() && point.y >= _lines[number + 1].y) ++number;
    int byte = 0;
    int behind = 0;
    pango_layout_line_x_to_index(_rows[number]->line(), toPango(point.x - _lines[number].x), &byte, &behind);
    // A point on the far half of a character means the gap behind it.
    const std::size_t gap = _rows[number]->characterOf(byte) + std::size_t(behind > 0);
    // The gap at a break within a word belongs to the next line.
    const bool isNext = number + 1 < _lines.size() && gap == _lines[number + 1].first && gap > _lines[number].first;
    // With "aaaa" and "bbbb" broken at 4, the end of the first line would be gap 4, which lineOf()
    // puts on the second line. Giving 3 keeps the caret on the line that was aimed at.
    return isNext ? gap - 1 : gap;
}

base::geom::Rectangle TextLayout::ink() const {
    base::geom::Rectangle all;
    for (std::size_t i = 0; i < _lines.size(); ++i) {
        const Line& line = _lines[i];
        PangoRectangle drawn;
        pango_layout_line_get_extents(_rows[i]->line(), &drawn, nullptr);
        // Pango measures from the baseline, so the ascent is added to get there from the line's
        // top.
        all = all.united({line.x + toUnits(drawn.x), line.y + line.ascent + toUnits(drawn.y), toUnits(drawn.width),
                          toUnits(drawn.height)});
    }
    const auto isAltered = [](const StyledText::Run& run) {
        return run.format.italic.value_or(false) || run.format.bold.value_or(false);
    };
    // Pango knows the face only as it is, while paintRun() slants and thickens it. The box
    // therefore grows to the right by the lean above the baseline, to the left by that below, and
    // up and down for the stroke.
    if (all.isEmpty() || std::none_of(_text.runs.begin(), _text.runs.end(), isAltered)) return all;
    const Line& line = _lines[0];
    return base::geom::Rectangle::between(all.left() - line.descent * SLANT, all.top() - line.ascent * BOLD,
                                          all.right() + line.ascent * SLANT, all.bottom() + line.ascent * BOLD);
}

void TextLayout::paint(_cairo* cairo) const {
    std::vector<cairo_glyph_t> glyphs;
    for (std::size_t i = 0; i < _lines.size(); ++i) {
        const Line& line = _lines[i];
        const double exact = line.y + line.ascent;
        // Depends on the matrix in force, so it is worked out at each painting and not kept in the
        // layout.
        const double baseline = _options.snapsToPixels ? snapped(exact, cairo) : exact;
        double x = line.x;
        for (GSList* item = _rows[i]->line()->runs; item; item = item->next) {
            const auto* run = static_cast<PangoGlyphItem*>(item->data);
            const std::size_t first = _rows[i]->characterOf(run->item->offset);
            const TextFormat* format = _text.formatAt(first);
            const double start = x;
            glyphs.clear();
            for (int g = 0; g < run->glyphs->num_glyphs; ++g) {
                const PangoGlyphInfo& glyph = run->glyphs->glyphs[g];
                // Empty glyphs have nothing to draw, and one with the unknown flag holds a
                // character's code instead of a glyph's index. Both still move x on below, so what
                // follows keeps its place.
                if (glyph.glyph != PANGO_GLYPH_EMPTY && !(glyph.glyph & PANGO_GLYPH_UNKNOWN_FLAG)) {
                    glyphs.push_back({glyph.glyph, x + toUnits(glyph.geometry.x_offset),
                                      baseline + toUnits(glyph.geometry.y_offset)});
                }
                x += toUnits(glyph.geometry.width);
            }
            // x has advanced over the whole run by now, so the difference is the length of an
            // underline.
            if (format) paintRun(cairo, run->item->analysis.font, glyphs, *format, {start, baseline}, x - start);
        }
    }
}

}  // namespace platform::drawing
