/*
 * Builds lists of style ids by joining with hyphens; each method returns a new value and leaves
 * its own list as it was.
 */
#include "main/theming/StyleIds.h"

#include <algorithm>

namespace client::theming {

std::string StyleIds::join(std::string_view context, std::string_view id) {
    return std::string(context).append("-").append(id);
}

bool StyleIds::contains(std::string_view id) const {
    return std::ranges::find(*this, id) != end();
}

StyleIds StyleIds::operator+(const StyleIds& later) const {
    StyleIds both = *this;
    both.insert(both.end(), later.begin(), later.end());
    return both;
}

StyleIds StyleIds::chain() const {
    StyleIds links = *this;
    // With A, B, C the last link at first is C, so the chain starts from A: A-B, and then A-B-C
    // from the link just added.
    for (std::size_t i = 1; i < size(); ++i) links.push_back(join(i == 1 ? front() : links.back(), (*this)[i]));
    return links;
}

StyleIds StyleIds::qualify(std::string_view id) const {
    StyleIds qualified;
    for (const std::string& context : *this) qualified.push_back(join(context, id));
    return qualified;
}

}  // namespace client::theming
