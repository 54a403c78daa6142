/*
 * Turns numbers into text and puts a separator between groups of three digits. Both ways in decide
 * where the whole part ends and leave the rest to grouped().
 */
#include "zel/convert/NumberConvert.h"

#include <algorithm>

#include "base/Number.h"

namespace zel::convert {

namespace {

// Groups the digits that end at `end`.
std::string grouped(std::string text, std::size_t end, std::string_view comma) {
    // Without skipping the minus, -123 would become -,123.
    const std::size_t first = text.starts_with('-') ? 1 : 0;
    // Goes from right to left, so an insertion never moves a place still to come: 1234567 is split
    // at 4, then at 1.
    while (end > first + 3) {
        end -= 3;
        text.insert(end, comma);
    }
    return text;
}

}  // namespace

std::string NumberConvert::thousandSeperator(double value, std::string_view comma) {
    std::string text = base::number::toText(value);
    // Text with a point, an exponent or letters is returned ungrouped.
    if (text.find_first_not_of("-0123456789") != std::string::npos) return text;
    const std::size_t end = text.size();
    return grouped(std::move(text), end, comma);
}

std::string NumberConvert::format(double value, std::string_view comma, int decimals) {
    std::string text = base::number::toFixed(value, decimals);
    if (text.find_first_not_of("-.0123456789") != std::string::npos) return text;
    // Without a point find() gives npos, which min() turns into the end of the text.
    const std::size_t end = std::min(text.find('.'), text.size());
    return grouped(std::move(text), end, comma);
}

}  // namespace zel::convert
