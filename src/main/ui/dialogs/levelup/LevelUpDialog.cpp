/*
 * Builds the content of the level-up dialog: tiles for coins, VIP points and perhaps a new maximum
 * bet, a line for keys, the star with the level, and a frame of lamps. The star and its burst are
 * moved by the base class, which needs the parts that createStar sets. The lamps run on a separate
 * clock here, so they go on blinking after the star has come to rest. The Collect button is shown
 * by a timer, which destroy stops.
 */
#include "main/ui/dialogs/levelup/LevelUpDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/Words.h"

namespace client::ui::dialogs::levelup {

using zel::layout::core::with;

namespace {

constexpr auto COLLECT_DELAY = 1s;

// Seconds
constexpr double BLINK_CYCLE = 1.15;
// Counted from the start of a cycle: the first group of lamps is fully lit from 0.1, begins to
// fade at 0.9, is dark at 1.0 and stays so until 1.15.
constexpr double BLINK_BACK = 0.9;
constexpr double BLINK_FADE = 0.1;

// A tier without a picture in the GUI textures gets the starlight one, so the tile has an icon for
// unknown tiers too.
std::string vipIcon(const std::string& tierId) {
    const std::string id = "dialogs.vip." + tierId;
    return Gui::guiTextureGroup->getTextureId(id, false) ? id : "dialogs.vip.starlight";
}

}  // namespace

// The star comes last so that it lies over the rewards. It can't be left out, as createStar sets
// the parts that the base class moves as soon as this returns.
std::shared_ptr<UIObject> LevelUpDialog::createContent() {
    const IThemeHelper& theme = themeHelper();
    const auto collect = collectButton(ButtonIDs::LEVEL_UP_DIALOG_BTN);
    collect->setVisible(false);
    // The callback holds the button itself and not the dialog, so it touches no member when it
    // fires.
    _collectTimer.once(COLLECT_DELAY, [collect] { collect->setVisible(true); });
    return with(create<UIBox>(),
                {
                    theme.picture("dialogs.levelup.levelUpBkg"),
                    createLights(),
                    theme.styled(column(6, {createRewards(), createKeys()}), UIObjectIDs::LevelUpDialog_BG),
                    theme.styled(row(20, {collect}), UIObjectIDs::LevelUpDialog_BUTTON_BOX),
                    createStar(),
                });
}

// Each side gets both variants of its strip in the same place, and they take turns. The two groups
// in _lights are faded against each other by blink.
std::shared_ptr<UIObject> LevelUpDialog::createLights() {
    struct Side {
        const char* picture;
        std::string_view styleId;
        std::size_t firstLit;
    };
    static constexpr Side SIDES[] = {
        {"dialogs.levelup.lightsHorizontal_0", UIObjectIDs::LEVEL_UP_DIALOG_BULBS_TOP_UIQUAD, 0},
        {"dialogs.levelup.lightsHorizontal_0", UIObjectIDs::LEVEL_UP_DIALOG_BULBS_BOTTOM_UIQUAD, 0},
        {"dialogs.levelup.lightsVertical_0", UIObjectIDs::LEVEL_UP_DIALOG_BULBS_RIGHT_UIQUAD, 1},
        {"dialogs.levelup.lightsVertical_0", UIObjectIDs::LEVEL_UP_DIALOG_BULBS_LEFT_UIQUAD, 1},
    };
    const auto frame = create<UIBox>();
    frame->setFixedSize(577, 349);
    frame->setIgnoreSize();
    for (const Side& side : SIDES) {
        for (const std::size_t variant : {0U, 1U}) {
            const auto strip = themeHelper().picture(side.picture + std::to_string(variant), side.styleId);
            frame->addChild(strip);
            // The exclusive or swaps the variants for the vertical sides. Variant 0 goes to group
            // 0 at the top and bottom but to group 1 at the right and left (0 ^ 1 = 1), so
            // neighbouring sides show different variants at the same time.
            _lights[variant ^ side.firstLit].push_back(strip);
        }
    }
    // This gives the strips their first brightness; until a tick came, both variants would
    // otherwise be visible at once.
    blink();
    return frame;
}

// The coins are only shown here and are handed out when the dialog closes. The third tile appears
// only if this level has raised the maximum bet.
std::shared_ptr<UIObject> LevelUpDialog::createRewards() const {
    const IThemeHelper& theme = themeHelper();
    const LevelData& level = _levelUpData;
    const auto rewards =
        row(14, {createReward(theme.picture("dialogs.levelup.coinPile", UIObjectIDs::LEVEL_UP_COIN_PILE_QUAD), "Coins",
                              amountText(level.getCoins())),
                 createReward(theme.picture(vipIcon(level.getVipTierId()), UIObjectIDs::LEVEL_UP_VIP_ICON_QUAD),
                              "VIP Points", Core::localString->loadNumber("+{number} VIP", level.getVip()))});
    if (level.getHasMaxBetIncreased()) {
        rewards->addChild(createReward(theme.picture("dialogs.levelup.betup", UIObjectIDs::LEVEL_UP_NEW_MAX_BET_QUAD),
                                       "New Max Bet", amountText(level.getMaxBetUnlocked())));
    }
    return rewards;
}

std::shared_ptr<UIObject> LevelUpDialog::createReward(std::shared_ptr<UIObject> icon, const char* caption,
                                                      const std::string& value) const {
    const auto iconBox = with(create<UIBox>(), {std::move(icon)});
    // The icons differ in size; a box of one size for all of them keeps the captions and plates of
    // the tiles level with each other.
    iconBox->setFixedSize(150, 76);
    const auto plate = with(
        create<UIBox>(), {themeHelper().picture("dialogs.levelup.rectangle", UIObjectIDs::LEVEL_UP_REWARD_VALUE_QUAD),
                          label(value, TextStyleIDs::LEVELUP_REWARD_VALUE_TEXT)});
    return column(0, {iconBox, label(local(caption), TextStyleIDs::LEVELUP_REWARD_SUBHEADING_TEXT), plate});
}

// The result is null if the level brings no keys, and the column then has only the rewards.
std::shared_ptr<UIObject> LevelUpDialog::createKeys() const {
    if (_levelUpData.getUnlockKeys() <= 0) return nullptr;
    return row(4, {label(keysText(), TextStyleIDs::LEVELUP_KEYS_TEXT),
                   themeHelper().picture("panels.hud.key", UIObjectIDs::LEVEL_UP_KEY_QUAD)});
}

std::shared_ptr<UIObject> LevelUpDialog::createStar() {
    const IThemeHelper& theme = themeHelper();
    _levelText = label(std::to_string(_levelUpData.getLevel()), TextStyleIDs::LEVELUP_LEVEL);
    // The burst, the number and both headings are children of the star's box, so they share the
    // scale and visibility that the base class gives it. The burst and the number have a fade of
    // their own besides.
    _star = with(theme.styled(create<UIBox>(), UIObjectIDs::LevelUpDialog_STAR_UIBOX),
                 {createBurst(), theme.picture("dialogs.levelup.star", UIObjectIDs::LevelUpDialog_STAR_UIQUAD),
                  _levelText, label(local("LEVEL UP!"), TextStyleIDs::LEVELUP_HEADING),
                  label(local("Rewards:"), TextStyleIDs::LEVELUP_REWARD_TEXT)});
    _star->setFixedSize(0, 0);
    return _star;
}

void LevelUpDialog::tick(double dt) {
    // The remainder is kept, not reset to 0, so the rhythm holds at uneven frame times: 1.10 +
    // 0.10 = 1.20 goes on at 0.05.
    _blinkTime = std::fmod(_blinkTime + dt, BLINK_CYCLE);
    blink();
    AbstractLevelUpDialog::tick(dt);
}

// The brightness is a ramp up less a ramp down: at 0.05 it is 0.5, at 0.5 it is 1, at 0.95 it is 1
// - 0.5 = 0.5, and at 1.1 it is 0. The second group gets the rest up to 1, so one fades in just as
// the other fades out.
void LevelUpDialog::blink() {
    const double lit =
        std::min(_blinkTime / BLINK_FADE, 1.0) - std::clamp((_blinkTime - BLINK_BACK) / BLINK_FADE, 0.0, 1.0);
    for (const auto& strip : _lights[0]) strip->alpha(lit);
    for (const auto& strip : _lights[1]) strip->alpha(1 - lit);
}

// The timer is stopped before the base class tears the dialog down, so a dialog that goes within
// the first second does not have its button shown afterwards.
void LevelUpDialog::destroy() {
    _collectTimer.stop();
    AbstractLevelUpDialog::destroy();
}

}  // namespace client::ui::dialogs::levelup
