#pragma once
#include <string_view>

namespace machine::component::symbolhighlight {

// Configurations name the modes, so they are texts.
struct SymbolHighlightModes {
    static constexpr std::string_view LINES = "SymbolHighlightModes_LINES";
    static constexpr std::string_view ZOOM = "SymbolHighlightModes_ZOOM";
};

// The settings of one way to highlight.
class ISymbolHighlightSettings {
public:
    virtual ~ISymbolHighlightSettings() = default;
    virtual std::string_view getMode() const = 0;
};

}  // namespace machine::component::symbolhighlight
