#include "main/jackpots/views/JackpotWinnerNotificationView.h"

#include "base/Random.h"
#include "main/Core.h"

namespace client::jackpots::views {

namespace {

constexpr double FADE_SECONDS = 0.2;
constexpr int AVATARS = 60;
constexpr double AVATAR_SIZE = 46.875;
constexpr double HEADING_WIDTH = 124;
constexpr double HEADING_HEIGHT = 24;

void fit(UIQuad& picture, double width, double height) {
    const double scale = std::min(width / picture.getWidth(), height / picture.getHeight());
    picture.setFixedSize(picture.getWidth() * scale, picture.getHeight() * scale);
}

}  // namespace

void JackpotWinnerNotificationView::setUp() {
    alpha(0);
    addChild(_theme.picture("jackpots.toast"));
    addHeading();
    addAvatar();
    addText(Core::localString->load("JACKPOT WINNER"), "TextIDs_JACKPOT_TOAST_TITLE_TEXT");
    addText(base::text::escapeMarkup(_winner.winnerName), "TextIDs_JACKPOT_TOAST_NAME_TEXT");
    addText(Core::localString->load("won"), "TextIDs_JACKPOT_TOAST_WON_TEXT");
    addText(Core::localString->calculateCurrency(static_cast<double>(_winner.coins)),
            "TextIDs_JACKPOT_TOAST_COINS_TEXT");
}

void JackpotWinnerNotificationView::addHeading() {
    const std::string id = "machine." + _winner.machineIdName + ".PayTableHeadingA";
    if (!IThemeHelper::globalGuiTextureGroup().getTextureId(id, false)) return;
    const auto heading = _theme.picture(id, "UIObjectIDs_JACKPOT_TOAST_HEADING_UIQUAD");
    fit(*heading, HEADING_WIDTH, HEADING_HEIGHT);
    addChild(heading);
}

void JackpotWinnerNotificationView::addAvatar() {
    const auto avatar = _theme.picture("leaderboard.profiles." + std::to_string(1 + base::randomBelow(AVATARS)),
                                       "UIObjectIDs_JACKPOT_TOAST_AVATAR_UIQUAD");
    fit(*avatar, AVATAR_SIZE, AVATAR_SIZE);
    addChild(avatar);
}

void JackpotWinnerNotificationView::addText(const std::string& label, std::string_view styleId) {
    addChild(_theme.text(_textureGroup, label, styleId)->getUI());
}

bool JackpotWinnerNotificationView::tick(double dt) {
    _time += dt;
    const double left = 2 * FADE_SECONDS + SHOW_SECONDS_DELAY - _time;
    alpha(std::clamp(std::min(_time, left) / FADE_SECONDS, 0.0, 1.0));
    return left > 0;
}

}  // namespace client::jackpots::views
