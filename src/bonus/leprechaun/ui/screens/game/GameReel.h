#pragma once
#include "bonus/leprechaun/Wishes.h"
#include "bonus/ui/screens/BaseScreen.h"
#include "machine/ReelMotion.h"

namespace bonus::leprechaun::ui::screens::game {

// A reel of prizes around its own middle. In its turn it waits for a swipe, and then runs for three seconds.
class GameReel : public Container2d {
public:
    static constexpr const char* ID = "WishReel";
    static constexpr double HEIGHT = 420;

    enum class Status { BEFORE, WAITING, SPINNING, AFTER };

    GameReel(const BaseScreen& screen, Wish wish, int index, double width)
        : _screen(screen), _wish(std::move(wish)), _index(index), _width(width) {}

    Signal<> signalSwiped;
    Signal<> signalSpinComplete;

    void setStatus(Status status);
    void spin();
    void tick(double dt);
    const Wish& wish() const { return _wish; }
    double getWishY() const { return rowY(_wish.row); }

protected:
    void setUp() override;

private:
    static double rowY(double row) { return (row - 3) * HEIGHT / Wishes::ROWS; }

    std::shared_ptr<Quad2d> addQuad(Container2d& to, const std::string& id, Point at = {}) const;
    std::shared_ptr<Container2d> createPrize(std::int64_t coins, bool isStopped = false) const;
    std::shared_ptr<Quad2d> addShade(double fromRow, double rows);
    void buildHint();
    void showHandIn(double seconds);
    void touchH(const SwipeEvent& event);
    void showRows();
    void flash();

    const BaseScreen& _screen;
    const Wish _wish;
    const int _index;
    const double _width;
    const std::shared_ptr<Container2d> _window = create<Container2d>();
    const std::shared_ptr<Container2d> _shades = create<Container2d>();
    const std::shared_ptr<Container2d> _hint = create<Container2d>();
    std::vector<std::shared_ptr<Container2d>> _prizes;  // the strip, at least as long as the window
    std::vector<std::shared_ptr<Container2d>> _result;  // the window, once it has stopped
    std::shared_ptr<Quad2d> _wishShade;
    std::shared_ptr<Quad2d> _frame;
    std::shared_ptr<Quad2d> _plate;
    std::shared_ptr<Quad2d> _stars;  // where the hint has its word
    std::shared_ptr<Quad2d> _white;
    std::shared_ptr<AtlasAnimation2d> _hand;
    machine::ReelMotion _motion;
    Timeline _timeline;
    Status _status = Status::BEFORE;
    bool _isPressed = false;
    double _time = 0;
    double _lastTick = 0;  // rows
};

}  // namespace bonus::leprechaun::ui::screens::game
