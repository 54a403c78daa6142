#pragma once
#include "Vocabulary.h"

namespace machine::theme::zazavizuriro {

// The poster type in which the sacks and the card game are written.
struct Lettering {
    static constexpr std::uint32_t PAPER = 0xFFF2CB;
    static constexpr std::uint32_t BRASS = 0xFCC911;

    // One that is not `shadowed` has its outline alone.
    static TextStyle style(double size, std::uint32_t color = PAPER, bool shadowed = true);
};

}  // namespace machine::theme::zazavizuriro
