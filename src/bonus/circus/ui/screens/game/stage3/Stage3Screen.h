#pragma once
#include "bonus/circus/ui/screens/game/StageScreen.h"
#include "bonus/circus/ui/screens/game/stage3/Master.h"

namespace bonus::circus::ui::screens::game::stage3 {

// Four hats on the magician's table. The player picks one, and then sees what the others held.
class Stage3Screen : public StageScreen {
public:
    static constexpr const char* HAT_ID = "Hat";

    Stage3Screen(const Props& props, const CircusResult& result, Signal<std::int64_t>& signalInGameWin)
        : StageScreen(props, result), _signalInGameWin(signalInGameWin) {}

    void tick(double dt) override;
    bool endedWell() const override { return amount() > 0; }

protected:
    void init() override;

private:
    std::int64_t amount() const { return _result.hats->amount.value_or(0); }
    void hatClickedH(std::size_t index);
    void revealNextHat();

    Signal<std::int64_t>& _signalInGameWin;
    const std::shared_ptr<Master> _master = create<Master>(_props);
    const std::shared_ptr<AtlasAnimation2d> _sparkles = _props.resources.createAnimation("HatSparkles");
    std::vector<std::shared_ptr<Container2d>> _hats;  // but for the one that was picked
    std::size_t _revealed = 0;
};

}  // namespace bonus::circus::ui::screens::game::stage3
