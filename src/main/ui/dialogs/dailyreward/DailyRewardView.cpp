/*
 * Builds the whole daily reward screen in one go and keeps the parts that move or appear later as
 * members. The constructor lets the create methods fill those members, joins the parts into one
 * screen and hides what belongs to later stages. From then on the owner shows, scales and turns
 * the members directly, and calls fit when the available size changes.
 */
#include "main/ui/dialogs/dailyreward/DailyRewardView.h"

#include "main/Core.h"
#include "main/Words.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"

namespace client::ui::dialogs::dailyreward {

using zel::layout::core::with;

namespace {

constexpr double WHEEL_DROP = 36;  // below the middle, to leave the header room
// Distance of a label's middle from the wheel's hub, in the units of the turning box and not of
// the half-scaled picture.
constexpr double LABEL_RADIUS = 108;
// DailyRewardDialog::showBonus moves the large number by the same 210 to reach the first column.
constexpr double COLUMN_PITCH = 210;
constexpr double RESULT_SIZE = 72;

}  // namespace

DailyRewardView::DailyRewardView(const DailyReward& reward, const IThemeHelper& theme,
                                 std::shared_ptr<TextureGroup> textureGroup, Part claimButton)
    : _theme(theme), _textureGroup(std::move(textureGroup)) {
    background = anchor({theme.picture("dialogs.dailyreward.dailycoinsbg")});
    wheel = createWheel(reward);
    // Invisible at scale zero, so the wheel needs no place in the list of hidden parts below;
    // growWheel scales it up from here.
    wheel->setScale(0, 0);
    wedge = anchor({theme.picture("dialogs.dailyreward.Wedge", UIObjectIDs::DAILY_REWARD_DIALOG_WEDGE_UIQUAD)},
                   {0, WHEEL_DROP});
    wedge->setScale(PICTURE_SCALE, PICTURE_SCALE);
    // createResult, createFields and createTotal also set members such as starburst, vipPercent
    // and coinsAmount. They have to run before the screen is put together and before the loop
    // below, which dereferences those members.
    result = createResult(reward);
    fields = createFields(reward);
    total = createTotal();
    button = theme.styled(anchor({std::move(claimButton)}), UIObjectIDs::DAILY_REWARD_DIALOG_BTNS_BOX);

    screen = with(theme.styled(create<UIBox>(), UIObjectIDs::DAILY_REWARD_DIALOG_BASE_UIBOX),
                  {background, wheel, result, createHeader(), wedge, fields, total, button});
    for (const Part& later :
         std::initializer_list<Part>{wedge, result, fields, total, button, vipPercent, streakPercent, tomorrow,
                                     coinsAmount, vipAmount, streakAmount}) {
        // Parts nested in `fields` are hidden one by one as well, because the fields appear first
        // and each percentage or amount follows in a stage of its own. totalAmount needs no entry,
        // as it lies inside the hidden `total`.
        later->setVisible(false);
    }
}

void DailyRewardView::fit(double width, double height) const {
    screen->setFixedSize(width, height);
    // Measures the picture inside the box, while the scale is set on the box around it. The cast
    // relies on anchor having built a box with the picture as its first child.
    const UIObject& picture = *static_cast<const UIBox&>(*background).getChildAtIndex(0);
    // The larger ratio wins, so no edge stays bare and the surplus spills over. A picture of 1000
    // by 500 on a screen of 1200 by 900 has the ratios 1.2 and 1.8; at 1.8 it becomes 1800 by 900.
    const double cover = std::max(width / picture.getWidth(), height / picture.getHeight());
    background->setScale(cover, cover);
}

DailyRewardView::Part DailyRewardView::createWheel(const DailyReward& reward) const {
    const auto picture = _theme.picture("dialogs.dailyreward.Wheel", UIObjectIDs::DAILY_REWARD_DIALOG_WHEEL_UIQUAD);
    picture->setScale(PICTURE_SCALE, PICTURE_SCALE);
    // Half a sector, 11.25 degrees, against the labels, which stand at whole multiples of 22.5
    // degrees from the top. The spin turns the box around the picture, so this shift is kept.
    picture->rotation(SECTOR_ANGLE / 2);
    const auto turning = anchor({picture}, {0, WHEEL_DROP});
    // A label starts left of the hub, and a quarter turn clockwise brings it to the top, where
    // sector 0 belongs. Sector 4 gets 90 + 4 * 22.5 = 180 degrees and lands on the right.
    double angle = 90;  // each reads from the rim to the hub
    for (const std::int64_t coins : reward.sectors) {
        // Two boxes are needed: the inner one is moved out to the label radius, and the outer one
        // turns about the hub, carrying the label around with it. Without sectors the wheel simply
        // has no labels.
        const auto spoke = anchor(
            {anchor({label(amountText(coins), TextStyleIDs::DAILY_REWARD_DIALOG_WHEEL_TEXT)}, {-LABEL_RADIUS, 0})});
        spoke->rotation(angle);
        turning->addChild(spoke);
        angle += SECTOR_ANGLE;
    }
    return turning;
}

DailyRewardView::Part DailyRewardView::createHeader() const {
    const double level = Core::userData->getPlayerData().getLevel()->get();
    return _theme.styled(anchor({_theme.picture("dialogs.dailyreward.DailyCoinsBonusHeader"),
                                 label(Core::localString->load("DAILY BONUS"), TextStyleIDs::DAILY_REWARD_DIALOG_TEXT),
                                 label(Core::localString->loadNumber("Level {number}", level),
                                       TextStyleIDs::DAILY_REWARD_DIALOG_LEVEL_TEXT)}),
                         UIObjectIDs::DAILY_REWARD_DIALOG_TITLE_UIQUAD);
}

DailyRewardView::Part DailyRewardView::createResult(const DailyReward& reward) {
    // Placed in the same box as the amount, so it grows, turns and fades with it; the dialog's
    // tick adds its own rotation on top.
    starburst = _theme.picture("dialogs.dailyreward.starburst", UIObjectIDs::DAILY_REWARD_DIALOG_STARBURST_UIQUAD);
    const Text won = label({}, TextStyleIDs::DAILY_REWARD_DIALOG_REWARD_TEXT_FINAL);
    won->setFilter(spinwin::anounce::GoldLettering::outlined(RESULT_SIZE));
    won->setText(amountText(reward.coins));
    return _theme.styled(anchor({starburst, won}), UIObjectIDs::DAILY_REWARD_DIALOG_TEXTS_BOX);
}

DailyRewardView::Part DailyRewardView::createFields(const DailyReward& reward) {
    XMLLocalString& local = *Core::localString;
    const auto heading = [this](const std::string& text) {
        return label(text, TextStyleIDs::DAILY_REWARD_DIALOG_BLUE_LABEL);
    };
    const auto percent = [&](double number) {
        return label(local.loadNumber("+{number}% BONUS", number), TextStyleIDs::DAILY_REWARD_DIALOG_YELLOW_LABEL);
    };
    vipPercent = percent(reward.vipPercent);
    streakPercent = percent(reward.streakPercent);
    tomorrow = label(local.loadNumber("Tomorrow: +{number}%", reward.tomorrowPercent),
                     TextStyleIDs::DAILY_REWARD_DIALOG_TOMORROW_TEXT);
    // Goes through pointers so that the members themselves are assigned.
    for (Text* text : {&coinsAmount, &vipAmount, &streakAmount}) {
        *text = amount(TextStyleIDs::DAILY_REWARD_DIALOG_COIN_AMOUNT);
    }
    // Exactly 1 takes the singular text; 0 takes the plural, as 2 does.
    const std::string days =
        reward.streak == 1 ? local.load("1 Day Streak") : local.loadNumber("{number} Days Streak", reward.streak);

    return _theme.styled(anchor({_theme.picture("dialogs.dailyreward.CoinsFields"),
                                 anchor({heading(local.load("Coins Bonus")), coinsAmount}, {-COLUMN_PITCH, 0}),
                                 anchor({heading(local.load("VIP Status")), vipPercent, vipAmount}),
                                 anchor({heading(days), streakPercent, streakAmount, tomorrow}, {COLUMN_PITCH, 0})}),
                         UIObjectIDs::DAILY_REWARD_DIALOG_COINS_FIELDS_UIQUAD);
}

DailyRewardView::Part DailyRewardView::createTotal() {
    totalAmount = amount(TextStyleIDs::DAILY_REWARD_DIALOG_TOTAL_COIN_AMOUNT);
    return _theme.styled(
        anchor({_theme.picture("dialogs.dailyreward.CoinsFieldTotal"),
                label(Core::localString->load("Total"), TextStyleIDs::DAILY_REWARD_DIALOG_TOTAL_LABEL), totalAmount}),
        UIObjectIDs::DAILY_REWARD_DIALOG_TOTAL_UIQUAD);
}

DailyRewardView::Text DailyRewardView::label(const std::string& text, std::string_view styleId) const {
    return _theme.text(_textureGroup, text, styleId);
}

// Starts at zero and is marked dynamic, because the dialog's countUp rewrites the text while it
// counts. Texts from label are set up without that mark.
DailyRewardView::Text DailyRewardView::amount(std::string_view styleId) const {
    return _theme.text(_textureGroup, amountText(0), {.mode = TextMode::UNDEFINED, .id = styleId, .dynamic = true});
}

}  // namespace client::ui::dialogs::dailyreward
