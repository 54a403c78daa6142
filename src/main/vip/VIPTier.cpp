/*
 * Works out what the screens draw for a tier from its index, id and name; one table serves both
 * the colour, found by position, and the check for pictures, found by id, so its rows must stand
 * in the order in which tiers are indexed.
 */
#include "main/vip/VIPTier.h"

namespace client::vip {

namespace {

struct TierTheme {
    std::string_view id;
    std::uint32_t nameColor;
};

constexpr std::array<TierTheme, 9> TIER_THEMES{{
    {VIPTier::STARLIGHT, 0x2887EB},
    {VIPTier::NEON, 0x0DFB83},
    {VIPTier::GOLD, 0xFFDF4E},
    {VIPTier::PRESTIGE, 0xEBD089},
    {VIPTier::ROYALTY, 0xD62048},
    {VIPTier::LUXURY, 0xDD3AE1},
    {VIPTier::DIAMOND, 0x0AD5FD},
    {VIPTier::SKYLINE, 0xE548A0},
    {VIPTier::SUPREME, 0x9E8FFF},
}};

}  // namespace

std::uint32_t VIPTier::getBadgeTextColor(int tierIndex) {
    const bool isKnown = tierIndex >= 0 && tierIndex < std::ssize(TIER_THEMES);
    // Index 9 or -1 is outside the nine rows and gives white.
    return isKnown ? TIER_THEMES[static_cast<std::size_t>(tierIndex)].nameColor : 0xFFFFFF;
}

std::string VIPTier::nameTitleCase() const {
    namespace text = base::text;
    std::vector<std::string> words = text::split(name, " ");
    // Only first letters change: "black gold" gives "Black Gold", and "VIP" stays "VIP".
    for (std::string& word : words) word = text::toUpper(text::cut(word, 0, 1)) + text::cut(word, 1);
    return text::join(words, " ");
}

std::string VIPTier::getVIPThemeName() const {
    return std::ranges::count(TIER_THEMES, id, &TierTheme::id) > 0 ? id : std::string();
}

std::string VIPTier::getVIPThemeLocationName() const {
    const std::string theme = getVIPThemeName();
    return "dialogs.vip." + (theme.empty() ? std::string(STARLIGHT) : theme);
}

}  // namespace client::vip
