#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::farm::ui::screens::game {

// One sheep of the flock, or the wolf: an entry without a value. Its feet stand at 0, 0.
class GameItem : public pick::PickItem {
public:
    GameItem(const BaseScreen& screen, bool isMirrored) : PickItem(screen), _isMirrored(isMirrored) {}

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void tick(double dt) override;

protected:
    void setUp() override;

private:
    void showResult(std::int64_t value);
    void shornH(std::int64_t value);
    std::shared_ptr<Label> writeValue(std::int64_t value, double y);

    const bool _isMirrored;
    const std::shared_ptr<Container2d> _animal = create<Container2d>();
    const std::shared_ptr<Container2d> _words = create<Container2d>();  // they read from left to right on any sheep
    std::shared_ptr<AtlasAnimation2d> _sheep;
    std::shared_ptr<AtlasMovie2d> _shears;
    std::shared_ptr<AtlasMovie2d> _wolf;
};

}  // namespace bonus::farm::ui::screens::game
