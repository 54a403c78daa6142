#pragma once
#include "bonus/pick/Figure.h"
#include "bonus/pick/PickItem.h"

namespace bonus::farm::ui::screens::game {

// One sheep of the flock, or the wolf: an entry without a value. Its feet stand at 0, 0.
class GameItem : public pick::PickItem {
public:
    // A wolf leaps to `den`, where no sign will cover his face.
    GameItem(const BaseScreen& screen, bool isMirrored, Point den)
        : PickItem(screen), _isMirrored(isMirrored), _den(den) {}

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void tick(double dt) override;
    void gloat();  // if it is the wolf, and he was picked

protected:
    void setUp() override;

private:
    void letWoolFly(const char* from);
    void shornH(std::int64_t value);
    void showResult(std::int64_t value);
    void showWolf();
    void unveiledH();
    std::shared_ptr<Label> writeValue(std::int64_t value, double y);

    const bool _isMirrored;
    const Point _den;
    bool _isPicked = false;
    const std::shared_ptr<Container2d> _animal = create<Container2d>();
    const std::shared_ptr<Container2d> _words = create<Container2d>();  // they read from left to right on any sheep
    std::shared_ptr<AtlasAnimation2d> _sheep;
    std::shared_ptr<AtlasAnimation2d> _wool;
    std::shared_ptr<AtlasMovie2d> _shears;
    std::shared_ptr<AtlasMovie2d> _unveiling;
    std::shared_ptr<pick::Figure> _wolf;
};

}  // namespace bonus::farm::ui::screens::game
