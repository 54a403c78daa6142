/*
 * Plays a fixed table of stages, then handles the claim. processStageH runs the next stage, which
 * starts its tweens and returns its length in seconds, and a timer of that length leads back to
 * processStageH until the table ends. Tweens live on two timelines: stage motions are finished
 * before the next stage begins, while count-ups run on across stages. Touches call processStageH
 * early. The claim button sends the request, and either answer closes the dialog.
 */
#include "main/ui/dialogs/dailyreward/DailyRewardDialog.h"

#include "base/Random.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "main/ui/panels/lobby/LobbySounds.h"
#include "platform/Clock.h"
#include "vq/sfx/Sounds.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ui::dialogs::dailyreward {

namespace {

// An index into STAGES, here showStreakPercent. A touch during it starts showStreakBonus, and from
// then on touches are ignored, so the total and the button come at their own pace. Adding or
// moving stages means adapting this number.
constexpr std::size_t LAST_STAGE_TO_HURRY = 11;
// Counted from the last start of the stage timer, so a touch just after a stage has changed by
// itself is ignored too.
constexpr auto INTERACTION_COOLDOWN = 100ms;

// Seconds
constexpr double STAGE_MINIMUM_DURATION = 0.1;
constexpr double FIELD_DURATION = 0.5;

// Degrees a second
constexpr double AVERAGE_SPIN_SPEED = 216;
constexpr double STARBURST_ROTATION_SPEED = 10;

// A cubic start; then it slows down, a little past its target, and settles back.
double spinEasing(double t) {
    constexpr double START = 0.25;
    if (t <= START) return START * std::pow(t / START, 3);
    const double left = (1 - t) / (1 - START);
    // At the seam `left` is 1 and this gives START, so both parts meet at 0.25. Once `left` falls
    // below about 0.41 the bracket turns negative and the value passes 1: it peaks near 1.013 at t
    // = 0.79 and returns to 1 at the end. On a spin of 1080 degrees that is some 14 degrees too
    // far and back.
    return START + (1 - START) * (1 - left * left * (1.7 * left - 0.7));
}

void play(const platform::sound::SoundAsset& sound) {
    Core::sfxEngine->playQuickSfx(sound);
}

}  // namespace

// The order matters beyond the looks: blinkWedge stops the sound that spinWheel started, and
// growWedge needs the wedge that blinkWedge leaves visible.
const std::array<DailyRewardDialog::Stage, 15> DailyRewardDialog::STAGES = {
    &DailyRewardDialog::showHeader,      &DailyRewardDialog::growWheel,    &DailyRewardDialog::darkenBackground,
    &DailyRewardDialog::spinWheel,       &DailyRewardDialog::blinkWedge,   &DailyRewardDialog::growWedge,
    &DailyRewardDialog::growResult,      &DailyRewardDialog::showResult,   &DailyRewardDialog::showBonus,
    &DailyRewardDialog::showVipPercent,  &DailyRewardDialog::showVipBonus, &DailyRewardDialog::showStreakPercent,
    &DailyRewardDialog::showStreakBonus, &DailyRewardDialog::showTotal,    &DailyRewardDialog::growButton,
};

void DailyRewardDialog::initialise() {
    _claimButton = button(local("Collect"), [this] { claimDailyReward(); },
                          {.mode = DefaultButtonModes::EARN,
                           .contexts = {StyleContextTypes::UI_MEDIUM},
                           .id = ButtonIDs::DAILY_REWARD_DIALOG_CLAIM_BUTTON});
    // The button has to exist by now, since the view builds its UI into the screen.
    _view.emplace(_reward, themeHelper(), _textureGroup, _claimButton->getUI());
    initialisePopup(_view->screen);

    _music = Core::musicEngine->createItemFromClass(vq::sfx::ChestOpenS, 1, 0);
    _music->playWhileOtherSoundsFadeOut(0.2);
    Core::gpuStage->signalTouch.add(this, &DailyRewardDialog::touchH);
    processStageH();
}

void DailyRewardDialog::processBounds() {
    PopupDialog::processBounds();
    _view->fit(_bounds.width, _bounds.height);
}

void DailyRewardDialog::tick(double dt) {
    _stageMotions.tick(dt);
    _countUps.tick(dt);
    // Turns in each tick, whatever the stage; at 10 degrees a second a full turn takes 36 seconds.
    _view->starburst->rotation(_view->starburst->rotation() + STARBURST_ROTATION_SPEED * dt);
    PopupDialog::tick(dt);
}

void DailyRewardDialog::processStageH() {
    // Brings the previous stage's motions to their end values, so that a hurried wheel still
    // stands on its sector when the wedge blinks.
    _stageMotions.finish();
    const double duration = (this->*STAGES[_nextStage++])();
    // After the last stage no timer is started, and the dialog waits for the button.
    if (_nextStage < STAGES.size()) startRewardsTimer(duration);
}

void DailyRewardDialog::startRewardsTimer(double seconds) {
    _lastInteractionTime = platform::Clock::now();
    _stageTimer.once(Seconds(seconds), [this] { processStageH(); });
}

// Both press and release count, so a long press can hurry the show twice, while the release of a
// quick tap falls within the cooldown.
void DailyRewardDialog::touchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::DOWN && event.getType() != SwipeEvent::UP) return;
    if (!isActive() || _nextStage - 1 > LAST_STAGE_TO_HURRY) return;
    if (platform::Clock::now() - _lastInteractionTime < INTERACTION_COOLDOWN) return;
    processStageH();
    // Comes after processStageH, which has just set the timer to the new stage's full length. The
    // new stage thus gets 0.1 seconds, and the one after it its normal time. LAST_STAGE_TO_HURRY
    // ensures that a stage is left for this timer to start.
    startRewardsTimer(STAGE_MINIMUM_DURATION);
}

// Starts no motion: the header is visible from the beginning, and this is just a pause before the
// wheel grows.
double DailyRewardDialog::showHeader() {
    return 0.5;
}

double DailyRewardDialog::growWheel() {
    _stageMotions.add(GameTween::fromTo(0, 1, 1, TweenFcn::outBack),
                      [this](double scale) { _view->wheel->setScale(scale, scale); });
    return 1;
}

double DailyRewardDialog::darkenBackground() {
    _view->wedge->setVisible(true);
    _stageMotions.add(GameTween::fromTo(1, 0.4, 1),
                      [this](double light) { _view->background->getDisplay()->setColor(light, light, light); });
    return 1;
}

double DailyRewardDialog::spinWheel() {
    _arpeggio = Core::sfxEngine->playQuickSfx(vq::sfx::ArpeggioS);
    // The amount is missing from the wheel: it shrinks to half its size and stops at a random
    // sector. The amounts shown afterwards come from the reward and not from the sector. The scale
    // holds because growWheel's tween has been finished before this stage.
    if (!_reward.wonSector()) {
        Log::warn(this, "The daily reward is not on its wheel", _reward.coins);
        _view->wheel->setScale(0.5, 0.5);
    }
    const int sector = _reward.wonSector().value_or(base::randomBelow(DailyReward::SECTORS));
    // Three turns, less the sector's distance from the top, so the won sector ends where sector 0
    // began. Sector 4 lies 90 degrees along, which makes 990 degrees and about 4.6 seconds.
    const double way = 3 * 360 - DailyRewardView::SECTOR_ANGLE * sector;
    const double duration = way / AVERAGE_SPIN_SPEED;
    _stageMotions.add(GameTween::fromTo(0, way, duration, spinEasing),
                      [this](double angle) { _view->wheel->rotation(angle); });
    return duration;
}

double DailyRewardDialog::blinkWedge() {
    _arpeggio->stop();
    // Even phases show the wedge and odd ones hide it, which gives five blinks. The tween ends on
    // 10, an even number, so the wedge is left visible for growWedge.
    _stageMotions.add(GameTween::fromTo(0, 10, 1),
                      [this](double phase) { _view->wedge->setVisible(static_cast<int>(phase) % 2 == 0); });
    return 1;
}

double DailyRewardDialog::growWedge() {
    constexpr double DURATION = 0.4;
    _stageMotions.add(GameTween::fromTo(0, 1, DURATION), [this](double gone) {
        // Grows from 0.5 to 5, ten times its size, while it fades out.
        const double scale = DailyRewardView::PICTURE_SCALE * (1 + 9 * gone);
        _view->wedge->setScale(scale, scale);
        _view->wedge->alpha(1 - gone);
        _view->wedge->setVisible(gone < 1);
    });
    return DURATION;
}

double DailyRewardDialog::growResult() {
    constexpr double DURATION = 0.3;
    _view->result->setVisible(true);
    _stageMotions.add(GameTween::fromTo(0, 1, DURATION), [this](double grown) {
        _view->result->setScale(grown, grown);
        // Turns upright from 90 degrees while growing, as the wheel behind fades to an alpha of
        // 0.2.
        _view->result->rotation(90 - 90 * grown);
        _view->wheel->alpha(1 - 0.8 * grown);
    });
    return DURATION;
}

double DailyRewardDialog::showResult() {
    play(vq::sfx::ResultS);
    _view->fields->setVisible(true);
    // Runs with the count-ups, so that a touch doesn't cut the fade short. The amounts and
    // percentages inside stay hidden until their own stages.
    _countUps.add(GameTween::fromTo(0, 1, 0.25), [this](double alpha) { _view->fields->alpha(alpha); });
    return 1;
}

// The large number shrinks into the first column.
double DailyRewardDialog::showBonus() {
    _countUps.add(GameTween::fromTo(0, 1, FIELD_DURATION), [this](double gone) {
        // The shift of 210 to the left matches COLUMN_PITCH in the view, where the coins column
        // stands; the two have to change together.
        _view->result->setOffset(-210 * gone, -120 * gone);
        _view->result->setScale(1 - 0.6 * gone, 1 - 0.6 * gone);
        _view->result->alpha(1 - gone);
        _view->result->setVisible(gone < 1);
    });
    return countUp(_view->coinsAmount, _reward.coins);
}

double DailyRewardDialog::showVipPercent() {
    play(vq::sfx::Field1S);
    _view->vipPercent->setVisible(true);
    return FIELD_DURATION;
}

double DailyRewardDialog::showVipBonus() {
    play(vq::sfx::Field2S);
    return countUp(_view->vipAmount, _reward.vipCoins);
}

double DailyRewardDialog::showStreakPercent() {
    play(vq::sfx::Field1S);
    _view->streakPercent->setVisible(true);
    _view->tomorrow->setVisible(true);
    return FIELD_DURATION;
}

double DailyRewardDialog::showStreakBonus() {
    play(vq::sfx::Field2S);
    return countUp(_view->streakAmount, _reward.streakCoins);
}

double DailyRewardDialog::showTotal() {
    play(vq::sfx::TotalFieldS);
    _view->total->setVisible(true);
    return countUp(_view->totalAmount, _reward.total());
}

double DailyRewardDialog::growButton() {
    _view->button->setVisible(true);
    _stageMotions.add(GameTween::fromTo(0, 1, FIELD_DURATION, TweenFcn::outBack),
                      [this](double scale) { _view->button->setScale(scale, scale); });
    return FIELD_DURATION;
}

// Shows the text and counts it up from zero on the timeline that outlives the stage. Rounding
// keeps fractions of a coin out of the steps in between.
double DailyRewardDialog::countUp(const DailyRewardView::Text& text, std::int64_t coins) {
    text->setVisible(true);
    _countUps.add(GameTween::fromTo(0, static_cast<double>(coins), FIELD_DURATION),
                  [text](double amount) { text->setText(Core::localString->calculateCurrency(std::round(amount))); });
    return FIELD_DURATION;
}

// Who has claimed waits for the answer, which brings his coins.
void DailyRewardDialog::processDefaultClose() {
    if (_claimButton->isActive()) close();
}

void DailyRewardDialog::claimDailyReward() {
    Log::debug(this, "claimDailyReward");
    // Also makes processDefaultClose ignore attempts to close, so the dialog stays until claimedH
    // or claimFailedH closes it.
    _claimButton->setActive(false);
    Core::gameRequestManager->send("claimDailyReward")
        .then(this, &DailyRewardDialog::claimedH)
        .otherwise(this, &DailyRewardDialog::claimFailedH);
}

void DailyRewardDialog::claimedH(const Value& reply) {
    // Clears the stored reward before the outcome is looked at, so an expired one goes as well. A
    // failed request leaves it in place.
    Core::userData->getPlayerData().setDailyReward({});
    const Value& reward = reply["reward"];
    if (reward["success"].toBool() && !reward["expired"].toBool()) {
        // The swarm takes its total from the server's reply, not from the reward this dialog was
        // opened with.
        Gui::iconSwarm->coinSwarm(DailyReward(reward).total());
    } else {
        Log::debug(this, "claimDailyReward EXPIRED");
        const std::string reason = reward["msg"].text();
        Dialog::openAlert(reason.empty() ? local("Reward expired") : reason, local("OK"), true);
    }
    close();
}

void DailyRewardDialog::claimFailedH(const Value& error) {
    Log::warn(this, "Error claiming daily reward. Reason: " + error["err"].text());
    Dialog::openAlert(local("Error claiming daily reward."), local("OK"), true);
    close();
}

// Cuts off the touch signal and the stage timer before the base class tears down, so that neither
// starts another stage. Either sound may still be null if the dialog ends early.
void DailyRewardDialog::destroy() {
    Core::gpuStage->signalTouch.removeOwner(*this);
    _stageTimer.stop();
    if (_music) _music->stop();
    if (_arpeggio) _arpeggio->stop();
    panels::lobby::setLobbyLoopEnabled(true);
    PopupDialog::destroy();
}

}  // namespace client::ui::dialogs::dailyreward
