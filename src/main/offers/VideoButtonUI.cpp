/*
 * Builds the video button, its reward label and its tooltip, and keeps them in step with whether a
 * video can be watched. The offer manager's two signals and the end of the tutorial lead to the
 * same update, which asks canWatchNow() afresh. A tap asks once more, then either shows a video or
 * the tooltip.
 */
#include "main/offers/VideoButtonUI.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/data/UserData.h"
#include "main/offers/OfferManager.h"
#include "main/ui/panels/hud/HudControls.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"

namespace client::offers {

using cheststutorial::events::ChestStagedTutorialEvent;
using ui::panels::tip::mousetip::MouseTipItem;

namespace {

bool canWatchNow() {
    return Core::offerManager->canWatchVideos() && !Core::injector->getInstance<ChestTutorialModel>().stagesActive();
}

}  // namespace

void VideoButtonUI::setUp() {
    _button = _theme.button(_textureGroup, Core::localString->load("VIDEO"),
                            {.contexts = {StyleContextTypes::HUD},
                             .id = ButtonIDs::VIDEO_BUTTON,
                             .types = {SpecialisedButtonTypes::ICON_VIDEO}});
    _button->signalClicked.add(this, &VideoButtonUI::tappedH);
    _reward = createReward();
    with(sharedFrom(this), {_button->getUI(), _reward});

    // The tip opens through the signal that tappedH() dispatches and closes by itself after two
    // seconds. It is kept because destroy() has to take it down.
    _tooltip = Gui::mouseTip->addMouseTip(create<MouseTipItem>(
        Core::localString->load("There are no videos offers currently available"), _button->getUI(),
        MouseTipItem::Options{.activateSignal = &_signalShowToolTip,
                              .textWidth = 170,
                              .autoDeactivate = true,
                              .autoDeactivateTimeSeconds = 2s}));

    // Both signals share this, since an "enabled" from the manager says nothing of the tutorial,
    // which can still forbid videos.
    const auto update = [this] { enableVideos(canWatchNow()); };
    Core::offerManager->rewardVideosEnabledSignal.add(this, update);
    Core::offerManager->rewardVideoDisabledSignal.add(this, update);
    Core::eventBus->add(ChestStagedTutorialEvent::TUTORIAL_COMPLETED, this, update);
    // Sets the first state now; the next signal may be seconds away.
    update();
}

std::shared_ptr<UIBox> VideoButtonUI::createReward() const {
    // Read once while the button is built, so a later change of the reward does not reach this
    // label.
    const std::string coins =
        "+" + Core::localString->calculateCurrency(static_cast<double>(Core::userData->getPlayerData().videoReward()));
    const auto text = _theme.text(_textureGroup, coins, TextStyleIDs::REWARDED_VIDEO_COINS_TEXT);
    return _theme.styled(with(create<UIBox>(), {_theme.nineSlice("panels.hud.CoinBarBgA", 8), text}),
                         "VideoButtonUI_reward");
}

void VideoButtonUI::enableVideos(bool canWatch) {
    _button->setUIEnabled(canWatch);
    _reward->setVisible(canWatch);
}

void VideoButtonUI::tappedH() {
    // Things may have changed since the last update, for example a pause may have begun.
    if (!canWatchNow()) return _signalShowToolTip.dispatch();
    Core::offerManager->showRewardedVideo(VideoSources::HUD);
}

}  // namespace client::offers

namespace client {

HudControl createVideoButton(const HudParts& parts) {
    // Checked only at creation: with the setting off the bar gets an empty control, and turning it
    // on later adds no button.
    if (!Core::injector->getInstance<providers::AdvertisingSDKModel>().enableInHud) return {};
    const auto button = create<offers::VideoButtonUI>(parts.textureGroup, parts.theme);
    button->attachTop(0);
    return button;
}

}  // namespace client
