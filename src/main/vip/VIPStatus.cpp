/*
 * Puts the VIP status together as a column: what is still missing for the next tier, the table,
 * and the points so far. On the highest tier the table comes first, with congratulations beneath.
 * The status must have a currentTier, which is read unchecked.
 */
#include "main/vip/VIPStatus.h"

#include "main/Core.h"

namespace client::vip {

VIPStatus::VIPStatus(const VIPStatusViewModel& status, const IThemeHelper& theme,
                     const std::shared_ptr<TextureGroup>& textureGroup, double width)
    : _table(create<VIPTable>(status, theme, textureGroup, width)) {
    constexpr double GAP = 6;
    constexpr double WORD_GAP = 6;
    const auto line = [&](const std::string& label) { return theme.text(textureGroup, label, "VIPStatus_line"); };
    setGap(GAP);
    // The final tier has no next one, so this branch must return before the look-up below.
    if (status.currentTier->isFinalTier) {
        addChild(_table);
        addChild(line(Core::localString->load("Congratulations! You have reached the highest VIP level.")));
        return;
    }
    // Relies on allTiers being in order of index: a player on index 2 is shown the tier at 3, and
    // at() throws if there is none.
    const VIPTier& next = *status.allTiers.at(static_cast<std::size_t>(status.currentTier->index) + 1);
    const std::string nextName = status.isWhole ? base::text::toUpper(next.name) : next.nameTitleCase();
    const auto name = theme.text(textureGroup, nextName, "VIPStatus_tier");
    name->setColor(VIPTier::getBadgeTextColor(next.index));
    const auto goal = create<UIHBox>();
    goal->setGap(WORD_GAP);
    addChild(with(goal, {line(Core::localString->loadNumber("Earn {number} VIP points for",
                                                            status.vipPointsUntilNextLevel, !status.isWhole)),
                         name, line(Core::localString->load("status!"))}));
    addChild(_table);
    const char* const points = status.isWhole ? "You have {number} VIP points" : "You have {number} VIP points.";
    addChild(line(Core::localString->loadNumber(points, status.currentVIPPoints, !status.isWhole)));
}

}  // namespace client::vip
