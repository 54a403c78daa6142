#pragma once
#include <cstdint>

namespace client::ui {

// The colours of the house for what is written and drawn in code. Content has the same, in content/kit/palette.py.
struct Palette {
    static constexpr std::uint32_t INK = 0x2B0A24;     // outlines, shadows and shades
    static constexpr std::uint32_t CREAM = 0xFFF4DC;   // sentences on velvet
    static constexpr std::uint32_t ACCENT = 0xFFCF7A;  // notes and captions
};

}  // namespace client::ui
