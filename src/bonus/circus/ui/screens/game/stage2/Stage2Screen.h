#pragma once
#include "bonus/circus/ui/screens/game/StageScreen.h"
#include "bonus/circus/ui/screens/game/stage2/Clown.h"
#include "bonus/circus/ui/screens/game/stage2/Wheel.h"

namespace bonus::circus::ui::screens::game::stage2 {

// The prize wheel, which the clown starts once for each roll of the result. It needs one at least.
class Stage2Screen : public StageScreen {
public:
    Stage2Screen(const Props& props, const CircusResult& result) : StageScreen(props, result) {}

    void tick(double dt) override;
    bool endedWell() const override { return !_isCollected; }

protected:
    void init() override;

private:
    void clickedH();
    void wheelSpunH();
    void showVerdict(const std::string& words, std::uint32_t color);

    const std::shared_ptr<Wheel> _wheel = create<Wheel>(_props, _result.slots);
    const std::shared_ptr<Clown> _clown = create<Clown>(_props);
    std::shared_ptr<Label> _hint;
    const std::shared_ptr<Quad2d> _hintHat = _props.picture("WheelHatGlow");
    std::size_t _roll = 0;
    bool _sceneEnabled = true;
    bool _isCollected = false;
};

}  // namespace bonus::circus::ui::screens::game::stage2
