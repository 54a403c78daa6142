/*
 * Cuts the bare name out of a URL by searching for its delimiters, and gives nothing back when the
 * parts around them are not plain words.
 */
#include "zel/file/Path.h"

#include <algorithm>

namespace zel::file {

namespace {

bool isWord(std::string_view text) {
    return !text.empty() && std::all_of(text.begin(), text.end(), [](char c) {
        return (c >= 'A' && c <= 'Z') || (c >= 'a' && c <= 'z') || (c >= '0' && c <= '9') || c == '_';
    });
}

}  // namespace

std::optional<std::string> Path::getFilenameWithoutExtension(std::string_view url) {
    url = url.substr(0, url.find('?'));
    const auto slash = url.rfind('/');
    // Dots before the last slash don't count. "a/b.c.d" stops at the first dot after it and fails,
    // because "c.d" is no word.
    const auto dot = url.find('.', slash == std::string_view::npos ? 0 : slash);
    if (slash == std::string_view::npos || dot == std::string_view::npos) return std::nullopt;
    const std::string_view name = url.substr(slash + 1, dot - slash - 1);
    if (!isWord(name) || !isWord(url.substr(dot + 1))) return std::nullopt;
    return std::string(name);
}

}  // namespace zel::file
