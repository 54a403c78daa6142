#pragma once
#include "bonus/ui/screens/start/BaseStartScreen.h"
#include "bonus/zazavizuriro/ui/screens/Scene.h"

namespace bonus::zazavizuriro::ui::screens::start {

// A revolver on a card table: a tap spins it, and it comes to rest pointing at the number of bullets.
class StartScreen : public BaseStartScreen {
public:
    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override { _bulletCount = resultObject["shootingBullets"].whole(); }
    void init() override;
    void tick(double dt) override;

protected:
    void displayTouchH(const SwipeEvent& event) override;

private:
    void spin();
    void stopped();
    void finish();

    const std::shared_ptr<UIBox> _box = client::ui::dialogs::anchor({});
    std::vector<std::shared_ptr<AtlasAnimation2d>> _gamblers;
    std::shared_ptr<Container2d> _table;
    std::array<std::shared_ptr<Quad2d>, 2> _gun;  // its shadow, and itself
    std::shared_ptr<Label> _hint;                 // until the tap
    std::vector<std::shared_ptr<Label>> _labels;
    std::int64_t _bulletCount = 0;
    std::optional<int> _spinSpeed;  // tenths of a degree a tick, so that every spin ends exactly on its label
    Timeline _motions;
};

}  // namespace bonus::zazavizuriro::ui::screens::start
