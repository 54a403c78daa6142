#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::africa::ui::screens::game {

// One crate, and the mask in it. Without a value, somebody sleeps beneath the mask.
class GameItem : public pick::PickItem {
public:
    GameItem(const BaseScreen& screen, int mask) : PickItem(screen), _maskId("GameMask" + std::to_string(mask)) {}

    Signal<> signalShaman;  // he has been woken, and the mask is his

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void tick(double dt) override;
    void fade();
    const std::string& getMaskId() const { return _maskId; }

protected:
    void setUp() override;

private:
    void openedH(std::int64_t value);
    void maskLandedH(std::int64_t value);

    const std::string _maskId;
    const std::shared_ptr<Container2d> _crate = create<Container2d>();
    const std::shared_ptr<Container2d> _mask = create<Container2d>();
    std::shared_ptr<AtlasMovie2d> _opening;
};

}  // namespace bonus::africa::ui::screens::game
