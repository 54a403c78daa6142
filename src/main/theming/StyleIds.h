#pragma once
#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

namespace client::theming {

// Style ids in the order in which they apply: the later one wins.
class StyleIds : public std::vector<std::string> {
public:
    StyleIds() = default;
    StyleIds(std::initializer_list<std::string_view> ids) : vector(ids.begin(), ids.end()) {}

    // "CONTEXT-ID": the id of a thing in one situation, or in one dialog.
    static std::string join(std::string_view context, std::string_view id);

    bool contains(std::string_view id) const;
    StyleIds operator+(const StyleIds& later) const;

    // Of contexts: A, B, C give A, B, C, A-B, A-B-C.
    StyleIds chain() const;
    // Of contexts: A, B give A-ID, B-ID.
    StyleIds qualify(std::string_view id) const;
};

using StyleContexts = StyleIds;

}  // namespace client::theming

using client::theming::StyleContexts;
using client::theming::StyleIds;
