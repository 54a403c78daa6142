#pragma once
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::africa::ui::screens::game {

// A mask dancer, who leaps out of his crate. He wears the mask that was in it.
class GameShaman : public Object {
public:
    enum class Way { STAYS, LEFT, RIGHT };  // where he runs when he has danced

    GameShaman(const BaseScreen& screen, std::string mask, Way way)
        : _screen(screen), _mask(screen.resources().createQuad(mask)), _way(way) {}

    Signal<> signalStartRun;
    Signal<> signalComplete;  // he is out of sight

    void tick(double dt);
    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }

protected:
    void setUp() override;

private:
    void show(const char* animation, bool loop);
    void wearMask(Container2d& place) const;
    void run();

    const BaseScreen& _screen;  // which outlives him
    const std::shared_ptr<Quad2d> _mask;
    const Way _way;
    const std::shared_ptr<Container2d> _display = create<Container2d>();
    std::shared_ptr<AtlasAnimation2d> _dancer;
    Timeline _timeline;
    double _runSpeed = 0;
};

}  // namespace bonus::africa::ui::screens::game
