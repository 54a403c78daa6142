#pragma once
#include "bonus/ui/screens/end/BaseEndScreen.h"
#include "bonus/zazavizuriro/ui/screens/Scene.h"

namespace bonus::zazavizuriro::ui::screens::end {

// The win, on a poster from the machine's own pictures.
class EndScreen : public BaseEndScreen {
public:
    void loadResources(BonusResources& resources) override;
    void init() override;
    void start() override { _sounds["EndScreen"].play(); }
    void tick(double dt) override;

private:
    std::vector<std::shared_ptr<AtlasAnimation2d>> _animations;
    Timeline _motions;
};

}  // namespace bonus::zazavizuriro::ui::screens::end
