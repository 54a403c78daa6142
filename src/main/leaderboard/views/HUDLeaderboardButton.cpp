/*
 * Shows the tournament's state and tells the owner where it was clicked. The constructor creates
 * the parts and setUp puts them together; the setters then change them one by one. A new rank may
 * start a colour change on a timeline that advances in tick alone, so tick has to be called
 * regularly.
 */
#include "main/leaderboard/views/HUDLeaderboardButton.h"

#include "main/Core.h"
#include "main/ui/buttons/BoxButton.h"
#include "zel/convert/TimeConvert.h"
#include "zel/gpustage/touch/TouchData.h"

namespace client::leaderboard::views {

namespace {

constexpr double PICTURE_SIZE = 38;
constexpr std::uint32_t BETTER = 0x00FF00;
constexpr std::uint32_t WORSE = 0xFF0000;
constexpr std::int64_t LAST_HOUR = 3600;

IThemeHelper::Text dynamicText(const std::shared_ptr<TextureGroup>& textureGroup, const IThemeHelper& theme,
                               std::string_view id) {
    return theme.text(textureGroup, "", {.mode = TextMode::UNDEFINED, .id = id, .dynamic = true});
}

}  // namespace

// _textureGroup is declared before the parts, so it is filled when they read it. The parameter has
// been moved from by then.
HUDLeaderboardButton::HUDLeaderboardButton(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
    : _textureGroup(std::move(textureGroup)),
      _theme(theme),
      _button(create<BoxButton>(*this)),
      _picture(create<ProfilePicture>(theme, _textureGroup, PICTURE_SIZE)),
      _rankText(dynamicText(_textureGroup, theme, "HUDLeaderboardButton_rank_outlined")),
      _timer(dynamicText(_textureGroup, theme, "HUDLeaderboardButton_timer")),
      _lock(theme.picture("leaderboard.hudbutton.locked", "HUDLeaderboardButton_active")),
      _inbox(theme.picture("leaderboard.hudbutton.inbox", "HUDLeaderboardButton_inbox")),
      _points(create<LeaderboardPointsDisplay>(_textureGroup, theme)) {}

void HUDLeaderboardButton::setUp() {
    MediatedUIBox::setUp();
    id = "TOURNAMENT";
    _inbox->id = "TournamentResult";
    _inbox->setVisible(false);
    // Lets the envelope itself appear among the hits of a touch, where clickedH looks for it.
    _inbox->getDisplay()->setTouch(true);
    _timer->alpha(0.8);
    with(sharedFrom(this),
         {_theme.picture("leaderboard.hudbutton.bg"),
          _theme.styled(_picture, UIObjectIDs::HUD_LB_BUTTON_PROFILE_WRAPPER_UIBOX),
          _theme.picture("leaderboard.leaderboardIconShort", UIObjectIDs::HUD_LB_BUTTON_LB_ICON_UIQUAD), _rankText,
          _lock, _timer, _inbox, _theme.styled(_points, UIObjectIDs::LEADERBOARD_POINTS_DISPLAY)});

    _button->signalClicked.add(this, &HUDLeaderboardButton::clickedH);
}

void HUDLeaderboardButton::clickedH(const BaseButton&, const SwipeEvent& event) {
    const auto& hits = event.getTouchData().lastHitDataList;
    // One button serves the whole box, so the hit list decides: with the envelope in it the click
    // goes to the inbox, whatever else was hit.
    const bool isInbox = std::ranges::find(hits, _inbox->getDisplay(), &zel::gpustage::HitData::display) != hits.end();
    (isInbox ? inboxClickedSignal : backgroundClickedSignal).dispatch();
}

void HUDLeaderboardButton::setActive(bool active) {
    _lock->setVisible(!active);
    _rankText->setVisible(active);
}

void HUDLeaderboardButton::setRankText(int rank) {
    const int before = std::exchange(_rank, rank);
    if (before == rank) return;
    _rankText->setText(rank > 0 ? std::to_string(rank) : "");
    // A larger number is a worse place: 5 to 8 shines red, 8 to 5 green. The first rank set has
    // nothing to compare with and doesn't shine.
    if (before > 0 && rank > 0) shine(rank > before ? WORSE : BETTER);
}

void HUDLeaderboardButton::shine(std::uint32_t colour) {
    constexpr double CHANGE = 2;
    constexpr double HOLD = 5;
    const auto mix = [this, colour](double strength) {
        // Each channel goes from 1 at strength 0 to its share of the colour at strength 1. Red at
        // strength 0.5 gives 1, 0.5, 0.5.
        const auto part = [&](int shift) { return 1 - strength * (1 - ((colour >> shift) & 0xFF) / 255.0); };
        _rankText->getDisplay()->setColor(part(16), part(8), part(0));
    };
    // A new change replaces one that still runs, or both would set the colour.
    _rankColour.clear();
    _rankColour.add(GameTween::fromTo(0, 1, CHANGE), mix).wait(HOLD).add(GameTween::fromTo(1, 0, CHANGE), mix);
}

void HUDLeaderboardButton::updateTime(std::int64_t secondsLeft) {
    constexpr double QUIET = 0.6;
    // 0 still shows as a time; only a negative value means the end. Both are below LAST_HOUR and
    // so show at full strength.
    _timer->setText(secondsLeft < 0 ? Core::localString->load("Ended")
                                    : zel::convert::TimeConvert::niceFormatTimeChar(static_cast<double>(secondsLeft)));
    _timer->alpha(secondsLeft < LAST_HOUR ? 1 : QUIET);
}

void HUDLeaderboardButton::tick(double dt) {
    _rankColour.tick(dt);
    _points->tick(dt);
}

}  // namespace client::leaderboard::views
