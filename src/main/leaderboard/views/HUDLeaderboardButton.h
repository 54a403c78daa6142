#pragma once
#include "main/leaderboard/views/LeaderboardPointsDisplay.h"
#include "main/leaderboard/views/ProfilePicture.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::leaderboard::views {

// The tournament at the side of a machine: the player's picture, his rank, and how long the day lasts. An envelope lies
// on it while his result waits, and the points of a spin float up to it.
class HUDLeaderboardButton : public zel::layout::MediatedUIBox {
public:
    HUDLeaderboardButton(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme);

    Signal<> backgroundClickedSignal;
    Signal<> inboxClickedSignal;

    void setActive(bool active);  // else a padlock stands in the place of the rank
    void setRankText(int rank);   // nothing below 1. A change shines green or red for a while.
    void updateTime(std::int64_t secondsLeft);
    void setInboxVisibility(bool isVisible) { _inbox->setVisible(isVisible); }
    void showPoints(std::int64_t points) { _points->showPoints(points); }
    ProfilePicture& picture() const { return *_picture; }
    void tick(double dt);

protected:
    void setUp() override;

private:
    void clickedH(const BaseButton& button, const SwipeEvent& event);
    void shine(std::uint32_t colour);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const std::shared_ptr<BaseButton> _button;
    const std::shared_ptr<ProfilePicture> _picture;
    const IThemeHelper::Text _rankText;
    const IThemeHelper::Text _timer;
    const std::shared_ptr<UIQuad> _lock;
    const std::shared_ptr<UIQuad> _inbox;
    const std::shared_ptr<LeaderboardPointsDisplay> _points;
    Timeline _rankColour;
    int _rank = 0;
};

}  // namespace client::leaderboard::views
