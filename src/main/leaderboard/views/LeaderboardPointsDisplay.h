#pragma once
#include "main/theming/IThemeHelper.h"
#include "zel/anim/Timeline.h"

namespace client::leaderboard::views {

// The points that a spin has scored, which rise and fade.
class LeaderboardPointsDisplay : public UIBox {
public:
    LeaderboardPointsDisplay(const std::shared_ptr<TextureGroup>& textureGroup, const IThemeHelper& theme);

    void showPoints(std::int64_t points);
    void tick(double dt) { _float.tick(dt); }

private:
    const IThemeHelper::Text _text;
    Timeline _float;
};

}  // namespace client::leaderboard::views
