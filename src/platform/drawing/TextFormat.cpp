/*
 * Merges text formats and edits text whose formats are kept as runs. Both replace() and
 * applyFormat() take the old characters and runs away and rebuild them piece by piece through
 * append(). That one place joins equal neighbours and drops empty pieces, so the runs keep
 * covering all characters and none is empty.
 */
#include "platform/drawing/TextFormat.h"

namespace platform::drawing {

void TextFormat::apply(const TextFormat& other) {
    const auto take = [](auto& own, const auto& given) {
        if (given) own = given;
    };
    take(font, other.font);
    take(size, other.size);
    take(color, other.color);
    take(bold, other.bold);
    take(italic, other.italic);
    take(underline, other.underline);
    take(align, other.align);
    take(leftMargin, other.leftMargin);
    take(rightMargin, other.rightMargin);
    take(indent, other.indent);
    take(leading, other.leading);
    take(letterSpacing, other.letterSpacing);
    take(url, other.url);
}

void StyledText::append(std::u32string_view more, const TextFormat& format) {
    if (more.empty()) return;
    characters += more;
    if (!runs.empty() && runs.back().format == format) {
        runs.back().length += more.size();
    } else {
        runs.push_back({more.size(), format});
    }
}

void StyledText::replace(std::size_t from, std::size_t count, std::u32string_view with, const TextFormat& fallback) {
    from = std::min(from, characters.size());
    count = std::min(count, characters.size() - from);
    // Replaced text passes on the format of its first character. A mere insertion takes that of
    // the character before the gap, or at 0 that of the first one; the fallback serves only an
    // empty text.
    const TextFormat* standing = formatAt(count > 0 || from == 0 ? from : from - 1);
    const TextFormat format = standing ? *standing : fallback;

    const std::u32string old = std::move(characters);
    const std::vector<Run> oldRuns = std::move(runs);
    characters.clear();
    runs.clear();
    std::size_t start = 0;
    bool written = false;
    // Each old run gives what lies before `from` and what lies behind the replaced stretch. With
    // runs of 3 and 4, replacing 3 characters from 2 by one: the first run gives 2 and the new
    // character, the second its last 2.
    for (const Run& run : oldRuns) {
        const std::size_t end = start + run.length;
        if (start < from) append(std::u32string_view(old).substr(start, std::min(end, from) - start), run.format);
        // With >=, an insertion between two runs happens once, at the end of the earlier one.
        if (!written && end >= from) {
            append(with, format);
            written = true;
        }
        const std::size_t kept = std::max(start, from + count);
        if (end > kept) append(std::u32string_view(old).substr(kept, end - kept), run.format);
        start = end;
    }
    // Reached when there were no runs at all.
    if (!written) append(with, format);
}

void StyledText::applyFormat(const TextFormat& format, std::size_t from, std::size_t count) {
    // Compares with what is left, because from + count could overflow for a huge count.
    const std::size_t until =
        count < characters.size() - std::min(from, characters.size()) ? from + count : characters.size();
    const std::u32string all = std::move(characters);
    const std::vector<Run> oldRuns = std::move(runs);
    characters.clear();
    runs.clear();
    std::size_t start = 0;
    for (const Run& run : oldRuns) {
        const std::size_t end = start + run.length;
        // Splits each run into before, within and behind. A run of 5 with `from` 2 and `until` 4
        // gives 2, 2 and 1; a run outside the stretch has an empty middle, which append() ignores.
        const std::size_t first = std::clamp(from, start, end);
        const std::size_t last = std::clamp(until, first, end);
        const std::u32string_view view = all;
        TextFormat changed = run.format;
        changed.apply(format);
        append(view.substr(start, first - start), run.format);
        append(view.substr(first, last - first), changed);
        append(view.substr(last, end - last), run.format);
        start = end;
    }
}

const TextFormat* StyledText::formatAt(std::size_t index) const {
    for (const Run& run : runs) {
        if (index < run.length) return &run.format;
        index -= run.length;
    }
    return nullptr;
}

}  // namespace platform::drawing
