/*
 * Builds the panel of a level-up that pays gems, and moves its lights and title. createContent()
 * lays the lights and one column of star, title, rewards and button on the background. It stores
 * the lights and the title in members, as tick() works on them, so it has to run before the first
 * tick. The level and the amounts are read from _levelUpData while the parts are built.
 */
#include "main/ui/dialogs/levelup/LevelUpWithGemsDialog.h"

#include "main/Words.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"

namespace client::ui::dialogs::levelup {

using zel::layout::core::with;

namespace {

constexpr double LEVEL_SIZE = 36;

// Each half hangs on the middle line, and reaches a little over it.
std::shared_ptr<UIObject> createMirroredBackground() {
    const auto halves = create<Container2d>();
    // One texture serves both halves: scale 1 shows it as it is, scale -1 flips it left to right.
    for (const double side : {1, -1}) {
        const auto half = GpuHelper::quad2dFromTexture(
            IThemeHelper::globalGuiTextureGroup().getTextureId("dialogs.levelupwithgems.levelUpWithGemsHalfBkg"));
        half->setScale(side, 1);
        halves->addChild(half);
    }
    return create<UIBox>(halves);
}

}  // namespace

std::shared_ptr<UIObject> LevelUpWithGemsDialog::createContent() {
    const IThemeHelper& theme = themeHelper();
    const auto content = anchor({createMirroredBackground()});
    // Places on the path of MovingLight, which has 82 lamps, counted from 0: 3 is on the upper
    // edge, 32 on the right, 43 on the lower and 80 on the left. The lights get the same dt and
    // step together, so the gaps between them stay.
    for (const std::size_t start : {3U, 18U, 26U, 32U, 37U, 43U, 53U, 64U, 80U}) {
        // emplace_back() returns the new element, so the light that tick() advances is the one in
        // the content.
        content->addChild(_bulbs.emplace_back(create<components::MovingLight>(start)));
    }
    _title = anchor({theme.picture("dialogs.levelupwithgems.levelUpText")});
    content->addChild(theme.styled(
        column(0, {createStar(), space(92), _title, space(44), createGems(), space(4), createCoinsAndKeys(), space(14),
                   collectButton(ButtonIDs::LEVEL_UP_WITH_GEMS_DIALOG_BTN)}),
        UIObjectIDs::LEVEL_UP_WITH_GEMS_BASE_UIVBOX));
    return content;
}

std::shared_ptr<UIObject> LevelUpWithGemsDialog::createStar() {
    const auto level = themeHelper().text(_textureGroup, {}, TextStyleIDs::LEVEL_UP_WITH_GEMS_LEVEL_TEXT);
    level->setFilter(spinwin::anounce::GoldLettering::outlined(LEVEL_SIZE));
    level->setText(std::to_string(_levelUpData.getLevel()));
    _levelText = level;
    _star = anchor({themeHelper().picture("dialogs.levelupwithgems.star")});
    return anchor({createBurst(), _star, _levelText});
}

std::shared_ptr<UIObject> LevelUpWithGemsDialog::createGems() const {
    return row(6, {label(local("Special Reward:"), TextStyleIDs::LEVEL_UP_WITH_GEMS_SPECIAL_REWARD_TEXT), space(6),
                   label(amountText(_levelUpData.getGems()) + " " + local("Chips"),
                         TextStyleIDs::LEVEL_UP_WITH_GEMS_CHIPS_TEXT),
                   themeHelper().picture("shop.ShopTileGemShadow")});
}

std::shared_ptr<UIObject> LevelUpWithGemsDialog::createCoinsAndKeys() const {
    const auto reward = [this](const std::string& text, const std::string& icon) {
        return row(4, {label(text, TextStyleIDs::LEVEL_UP_WITH_GEMS_KEYS_TEXT),
                       with(create<UIBox>(), {themeHelper().picture(icon, UIObjectIDs::LEVEL_UP_GEMS_KEY_QUAD)})});
    };
    // As a double it can be compared and passed to amountText() as it is.
    const auto coins = static_cast<double>(_levelUpData.getCoins());
    // A reward of 0 is left out: with 0 coins and 2 keys, row() gets a null and the keys.
    return row(24, {coins > 0 ? reward(amountText(coins), "common.Coin") : nullptr,
                    _levelUpData.getUnlockKeys() > 0 ? reward(keysText(), "panels.hud.key") : nullptr});
}

void LevelUpWithGemsDialog::tick(double dt) {
    for (const auto& bulb : _bulbs) bulb->tick(dt);
    _titleTween.tick(dt);
    // The title starts at twice its size and bounces down to its own in half a second. Both axes
    // take the same value, so it keeps its shape.
    _title->setScale(_titleTween.getValue(), _titleTween.getValue());
    AbstractLevelUpDialog::tick(dt);
}

}  // namespace client::ui::dialogs::levelup
