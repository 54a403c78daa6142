/*
 * Shows a score as "+N pts" that moves up by 25 while it fades out. showPoints() only sets up the
 * timeline; nothing moves until tick() is called with the time that has passed.
 */
#include "main/leaderboard/views/LeaderboardPointsDisplay.h"

#include "main/Core.h"

namespace client::leaderboard::views {

LeaderboardPointsDisplay::LeaderboardPointsDisplay(const std::shared_ptr<TextureGroup>& textureGroup,
                                                   const IThemeHelper& theme)
    : _text(theme.text(textureGroup, "",
                       {.mode = TextMode::UNDEFINED, .id = "LeaderboardPointsDisplay_text", .dynamic = true})) {
    addChild(_text);
    setIgnoreSize();
    // Unseen until the first showPoints().
    alpha(0);
}

void LeaderboardPointsDisplay::showPoints(std::int64_t points) {
    constexpr double FLOAT_DISTANCE = 25;
    constexpr double FLOATTOTAL_DURATION = 3;
    constexpr double FLOATSOLID_DURATION = 1.5;
    constexpr double FLOATFADE_DURATION = 1.5;
    _text->setText(Core::localString->loadNumber("+{number} pts", static_cast<double>(points), true));
    alpha(1);
    // A new score may come while the last one is still in motion; without this both would move and
    // fade the same text.
    _float.clear();
    _float.add(GameTween::fromTo(0, -FLOAT_DISTANCE, FLOATTOTAL_DURATION), [this](double y) { setOffset(0, y); });
    _float.wait(FLOATSOLID_DURATION).add(GameTween::fromTo(1, 0, FLOATFADE_DURATION), [this](double visible) {
        alpha(visible);
    });
}

}  // namespace client::leaderboard::views
