#pragma once

namespace machine::theme::zazavizuriro {

// What the server has put into whichever sack the player picks.
enum class SackAward { NONE = -1, COINS, FREE_SPINS, BONUS };

}  // namespace machine::theme::zazavizuriro

using machine::theme::zazavizuriro::SackAward;
