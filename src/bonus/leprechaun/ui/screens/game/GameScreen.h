/*
 * Declares the screen that hands the turn from reel to reel and keeps the running total, both as
 * it is owed and as it is shown.
 */
#pragma once
#include "bonus/leprechaun/ui/screens/game/GameReel.h"
#include "bonus/ui/screens/game/BaseGameScreen.h"
#include "zel/particle/ParticleEngine2d.h"

namespace bonus::leprechaun::ui::screens::game {

// The three reels, one after the other, over the middle reels of the machine.
class GameScreen : public BaseGameScreen {
public:
    static constexpr const char* TOTAL_ID = "TotalWin";

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    // Wakes the first reel only; spinCompleteH wakes the others. It must follow init, as the list
    // of reels is empty before that.
    void start() override { _reels.front()->setStatus(GameReel::Status::WAITING); }
    void tick(double dt) override;

private:
    void addReels();
    void addTotal();
    void spinCompleteH();
    void countTo(std::int64_t total);
    void throwCoins(double share);

    std::array<Wish, Wishes::COUNT> _wishes;
    std::vector<std::shared_ptr<GameReel>> _reels;
    // Index of the reel that waits or spins; it never passes the last one.
    std::size_t _turn = 0;
    const std::shared_ptr<UIBox> _box = create<UIBox>();
    std::shared_ptr<zel::particle::ParticleEngine2d> _coins;
    std::shared_ptr<Label> _amount;
    // Empty while no count is running.
    std::optional<GameTween> _countUp;
    std::int64_t _total = 0;  // that is being counted to
    // Keeps its fraction between ticks; only the label cuts it off.
    double _shown = 0;
    std::int64_t _payout = 0;
};

}  // namespace bonus::leprechaun::ui::screens::game
