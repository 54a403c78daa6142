/*
 * Counts levels and experience for the bars, straight from the player's data, with no state of its
 * own. The maximum of the experience value is the span of the level it counts from, and catchUp()
 * relies on that to find out how far the value lags behind the level.
 */
#include "main/ui/panels/hud/Experience.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"

namespace client::ui::panels::hud {

int Experience::level() {
    return base::number::toInt32(Core::userData->getPlayerData().getLevel()->get());
}

double Experience::span(int level) {
    const double xp = Core::userData->getPlayerData().getLevelData(level).getXp();
    return xp >= 1 ? xp : 1;
}

bool Experience::canPass(int level) {
    // At the highest level the lookup stays on that level, as none comes after it.
    return Core::userData->getPlayerData().findLevelData(std::min(level + 1, PlayerData::MAX_XP_LEVEL)) != nullptr;
}

void Experience::writeBack(double xp, double span) {
    const auto value = Core::userData->getPlayerData().getXp();
    value->reset();
    value->setMax(span);
    value->set(xp);
}

void Experience::catchUp() {
    const PlayerData& player = Core::userData->getPlayerData();
    double xp = player.getXp()->get();
    const double countedSpan = player.getXp()->getMax();
    if (span(level()) == countedSpan) return;
    // Walks down from the level below the present one, taking out each span until it meets the one
    // the value was counted in. With spans of 100, 150 and 200 for levels 5, 6 and 7, a value of
    // 270 with maximum 100 at level 7 becomes 120, then 20, and is written back as 20 of 200. If
    // the value runs below 0 or a level has no data, nothing is written.
    for (int passed = level() - 1; player.findLevelData(passed); --passed) {
        xp -= span(passed);
        if (xp < 0) return;
        if (span(passed) == countedSpan) return writeBack(xp, span(level()));
    }
}

std::string Experience::describeNextLevel(std::string_view textId, int level, double xp) {
    ILocalString& local = *Core::localString;
    if (level >= PlayerData::MAX_XP_LEVEL) return local.load("You have reached the highest level!");
    // A bar may roll over before a slow reply has brought the level after.
    const LevelData* next = Core::userData->getPlayerData().findLevelData(level + 1);
    if (!next) return local.load("Loading...");
    local.load(textId);
    return local.replaceStrings(
        {local.calculateCurrency(std::max(span(level) - xp, 0.0)), std::to_string(level + 1),
         local.calculateCurrency(static_cast<double>(next->getCoins())), std::to_string(next->getVip())},
        {"{xp}", "{level}", "{coins}", "{vip}"});
}

}  // namespace client::ui::panels::hud
