/*
 * Builds the toast for one jackpot winner and runs its whole life from one clock, _time. setUp
 * adds the parts once and leaves them invisible; from then on tick derives the opacity from the
 * clock and returns false when the time is up, which tells the owner to remove the view. fadeOut
 * draws nothing itself: it moves the clock forward, and the next ticks do the fading.
 */
#include "main/jackpots/views/JackpotWinnerNotificationView.h"

#include "base/Random.h"
#include "main/Core.h"
#include "main/data/UserManager.h"
#include "main/fb/FriendPicture.h"

namespace client::jackpots::views {

using data::user::FbData;

namespace {

constexpr double FADE_SECONDS = 0.2;
constexpr int AVATARS = 60;
constexpr double AVATAR_SIZE = 46.875;
constexpr double HEADING_WIDTH = 124;
constexpr double HEADING_HEIGHT = 24;

// Keeps the proportions by using the smaller of the two ratios. A 200 x 40 heading in 124 x 24
// gets min(0.62, 0.6) = 0.6 and becomes 120 x 24. A picture smaller than the room is enlarged.
void fit(UIQuad& picture, double width, double height) {
    const double scale = std::min(width / picture.getWidth(), height / picture.getHeight());
    picture.setFixedSize(picture.getWidth() * scale, picture.getHeight() * scale);
}

}  // namespace

// _user is looked up through _winner, as the parameter has been moved from by then. This needs
// _winner to stay declared before _user in the class.
JackpotWinnerNotificationView::JackpotWinnerNotificationView(JackpotWinner winner,
                                                             std::shared_ptr<TextureGroup> textureGroup,
                                                             const IThemeHelper& theme)
    : _winner(std::move(winner)),
      _user(Core::userManager->getUserData(_winner.userId)),
      _textureGroup(std::move(textureGroup)),
      _theme(theme) {}

void JackpotWinnerNotificationView::setUp() {
    alpha(0);
    addChild(_theme.picture("jackpots.toast"));
    addHeading();
    addAvatar();
    addText(Core::localString->load("JACKPOT WINNER"), "TextIDs_JACKPOT_TOAST_TITLE_TEXT");
    const FbData& profile = _user.getFbData();
    const bool isKnown = profile.hasData(FbData::FIRST_NAME);
    // The name is data and not our own text, so it is escaped before it reaches a label that reads
    // markup.
    addText(base::text::escapeMarkup(isKnown ? profile.getFirst() : _winner.winnerName),
            "TextIDs_JACKPOT_TOAST_NAME_TEXT");
    addText(Core::localString->load("won"), "TextIDs_JACKPOT_TOAST_WON_TEXT");
    addText(Core::localString->calculateCurrency(static_cast<double>(_winner.coins)),
            "TextIDs_JACKPOT_TOAST_COINS_TEXT");
}

void JackpotWinnerNotificationView::addHeading() {
    const std::string id = "machine." + _winner.machineIdName + ".PayTableHeadingA";
    // A machine without a heading texture gets a toast without a heading.
    if (!IThemeHelper::globalGuiTextureGroup().getTextureId(id, false)) return;
    const auto heading = _theme.picture(id, "UIObjectIDs_JACKPOT_TOAST_HEADING_UIQUAD");
    fit(*heading, HEADING_WIDTH, HEADING_HEIGHT);
    addChild(heading);
}

void JackpotWinnerNotificationView::addAvatar() {
    if (_user.getFbData().hasData(FbData::SQUARE_IMAGE)) {
        addChild(_theme.styled(create<FriendPicture>(_user, _textureGroup, AVATAR_SIZE),
                               "UIObjectIDs_JACKPOT_TOAST_AVATAR_UIQUAD"));
        return;
    }
    const auto avatar = _theme.picture("leaderboard.profiles." + std::to_string(1 + base::randomBelow(AVATARS)),
                                       "UIObjectIDs_JACKPOT_TOAST_AVATAR_UIQUAD");
    fit(*avatar, AVATAR_SIZE, AVATAR_SIZE);
    addChild(avatar);
}

void JackpotWinnerNotificationView::addText(const std::string& label, std::string_view styleId) {
    addChild(_theme.text(_textureGroup, label, styleId)->getUI());
}

void JackpotWinnerNotificationView::fadeOut() {
    // The clock goes to 5.2 s, where the 0.2 s of fading out begin. Through max it never goes
    // back, so the container can call this on every tick without holding the toast up.
    _time = std::max(_time, FADE_SECONDS + SHOW_SECONDS_DELAY);
}

bool JackpotWinnerNotificationView::tick(double dt) {
    _time += dt;
    // The toast lasts 0.2 + 5 + 0.2 = 5.4 s. At 0.1 s and again at 5.3 s the smaller of _time and
    // left is 0.1, which gives an alpha of 0.5; in between, the clamp holds it at 1.
    const double left = 2 * FADE_SECONDS + SHOW_SECONDS_DELAY - _time;
    alpha(std::clamp(std::min(_time, left) / FADE_SECONDS, 0.0, 1.0));
    return left > 0;
}

}  // namespace client::jackpots::views
