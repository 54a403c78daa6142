#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/PopupDialog.h"
#include "main/ui/dialogs/dailyreward/DailyRewardView.h"
#include "platform/Loop.h"
#include "zel/anim/Timeline.h"

namespace client::ui::dialogs::dailyreward {

// The daily bonus, as one timed show: the wheel spins onto the day's amount, VIP status and streak add theirs, and a
// button claims the total. A touch hurries it on.
class DailyRewardDialog : public PopupDialog {
public:
    explicit DailyRewardDialog(const Value& dailyReward) : _reward(dailyReward) {}

    void initialise() override;
    void processDefaultClose() override;

private:
    // A stage starts what moves in it, and answers for how many seconds it lasts.
    using Stage = double (DailyRewardDialog::*)();
    static const std::array<Stage, 15> STAGES;

    double showHeader();
    double growWheel();
    double darkenBackground();
    double spinWheel();
    double blinkWedge();
    double growWedge();
    double growResult();
    double showResult();
    double showBonus();
    double showVipPercent();
    double showVipBonus();
    double showStreakPercent();
    double showStreakBonus();
    double showTotal();
    double growButton();

    void processStageH();
    void startRewardsTimer(double seconds);
    void touchH(const SwipeEvent& event);
    double countUp(const DailyRewardView::Text& text, std::int64_t coins);

    void claimDailyReward();
    void claimedH(const Value& reply);
    void claimFailedH(const Value& error);

    void processBounds() override;
    void tick(double dt) override;
    void destroy() override;

    const DailyReward _reward;
    std::optional<DailyRewardView> _view;
    std::shared_ptr<IButton> _claimButton;
    std::shared_ptr<SoundItem> _music;
    std::shared_ptr<SoundItem> _arpeggio;
    Timeline _stageMotions;  // the next stage finds them finished
    Timeline _countUps;      // these take their time
    platform::Timer _stageTimer;
    std::size_t _nextStage = 0;
    Milliseconds _lastInteractionTime = 0ms;
};

}  // namespace client::ui::dialogs::dailyreward
