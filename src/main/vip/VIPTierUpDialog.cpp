/*
 * Builds the full-screen announcement of a tier and animates it. initialise puts texts, emblem and
 * benefit cards in one column over a background; on the way createEmblem stores the rays and fills
 * the entrance timeline, which tick then drives. resizeH fits the background to the frame. Both
 * resizeH and tick test for the parts that initialise makes, so they may come before it.
 */
#include "main/vip/VIPTierUpDialog.h"

#include "main/Core.h"
#include "main/Words.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::vip {

void VIPTierUpDialog::initialise() {
    constexpr double GAP = 8;
    enableDefaultClose();
    const auto bold = [this](const std::string& label, std::string_view style) {
        return themeHelper().text(_textureGroup, label, style);
    };
    // Escaped, because the name is set between markup tags and mustn't be read as one.
    const std::string tier = "<font color='#ffffff'>" + base::text::escapeMarkup(_tier->nameTitleCase()) + "</font>";
    const std::string news =
        Core::localString->loadString("Your VIP status has been updated to {tier_name}.", tier, "{tier_name}");
    const auto name = bold(_tier->nameTitleCase(), "VIPTierUpDialog_tier");
    name->setColor(VIPTier::getBadgeTextColor(_tier->index));
    const auto content =
        column(GAP, {bold(local("Congratulations!"), "VIPTierUpDialog_heading"), bold(news, "VIPTierUpDialog_news"),
                     createEmblem(), name, createCard(VIPBenefitCard::MORE_COINS, _tier->extraCoinsOnPurchasePercent),
                     createCard(VIPBenefitCard::BIGGER_DAILY_BONUS, _tier->extraDailyBonusCoinsPercent),
                     button(local("Continue"), closing(), {.mode = DefaultButtonModes::PURCHASE})});
    _background = themeHelper().picture("benefits.tabpagevip.Background");
    _background->setIgnoreSize();
    initialiseChrome(with(create<UIBox>(), {_background, content}), {.size = ChromeOptions::FULL_SCREEN});
    Core::sfxEngine->playQuickSfx(vq::sfx::TrophyArriveS);
}

std::shared_ptr<UIObject> VIPTierUpDialog::createEmblem() {
    constexpr double SCALE = 1.5;
    constexpr double DELAY = 0.3;
    constexpr double LANDING = 0.6;
    _rays = themeHelper().picture("common.Rays", "VIPTierUpDialog_rays");
    const auto picture = themeHelper().picture(_tier->getVIPThemeLocationName());
    const auto badge = with(create<UIBox>(), {picture});  // of no size, so that it grows from its middle
    badge->setFixedSize(0, 0);
    const auto emblem = with(create<UIBox>(), {_rays, badge});
    // The emblem takes its final size at once, so the column doesn't move while the badge grows.
    emblem->setFixedSize(picture->getWidth() * SCALE, picture->getHeight() * SCALE);
    badge->getDisplay()->setScale(0, 0);
    // The badge waits 0.3 s, then grows in 0.6 s, passing 1.5 a little before it settles there.
    // The callback holds a bare pointer, so the badge must outlive the timeline's run.
    _entrance.wait(DELAY).add(GameTween::fromTo(0, SCALE, LANDING, TweenFcn::outBack),
                              [badge = badge.get()](double s) { badge->getDisplay()->setScale(s, s); });
    return emblem;
}

std::shared_ptr<UIObject> VIPTierUpDialog::createCard(const VIPBenefitCard::Benefit& benefit, double percent) const {
    constexpr double WIDTH = 460;
    return create<VIPBenefitCard>(themeHelper(), _textureGroup, benefit, WIDTH, "+" + percentText(percent));
}

void VIPTierUpDialog::resizeH() {
    ChromeUIDialog::resizeH();
    if (_background) _background->setFixedSize(getInnerBorderWidth(), getInnerBorderHeight());
}

void VIPTierUpDialog::tick(double dt) {
    constexpr double DEGREES_A_SECOND = 12;
    ChromeUIDialog::tick(dt);
    if (!_rays) return;
    // At 12 degrees a second a full turn takes 30 seconds, whatever the frame rate.
    _rays->rotation(_rays->rotation() + dt * DEGREES_A_SECOND);
    _entrance.tick(dt);
}

}  // namespace client::vip
