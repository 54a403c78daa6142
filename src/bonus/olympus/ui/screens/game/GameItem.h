#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::olympus::ui::screens::game {

// One vase, and who comes out of it: without a value, a cyclops.
class GameItem : public pick::PickItem {
public:
    static constexpr int LOVERS = 3;  // whose looks differ

    GameItem(const BaseScreen& screen, int lover) : PickItem(screen), _lover(lover) {}

    Signal<> signalStruck;  // Zeus has seen the cyclops

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void tick(double dt) override;
    const std::shared_ptr<AtlasAnimation2d>& getResultMovie() const { return _result; }  // null once a lover has gone
    const std::shared_ptr<Container2d>& getOverlay() const { return _overlay; }          // its amount, before all vases

protected:
    void setUp() override;

private:
    void showResult(const char* animation);
    void loverGone(std::int64_t value);
    void showAmount(std::int64_t value, const TextStyle& style, Point at, const char* id);
    void fadeVase();

    const int _lover;  // who comes out, if one does
    const std::shared_ptr<Container2d> _overlay = create<Container2d>();
    std::shared_ptr<Quad2d> _vase;
    std::shared_ptr<AtlasAnimation2d> _result;
    std::shared_ptr<UIBox> _amount;
};

}  // namespace bonus::olympus::ui::screens::game
