#pragma once
#include "bonus/pick/PickScript.h"
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::pick {

// One of the things to pick. A game draws it around its own 0, 0, and moves it on its timeline.
class PickItem : public Object {
public:
    using Entry = PickScript::Entry;

    static constexpr const char* ID = "PickItem";

    explicit PickItem(const BaseScreen& screen) : _screen(screen) {}  // which outlives it

    Signal<> signalClicked;
    Signal<> signalRevealed;  // it has shown what the pick found; one whose game ends at the tap need not tell

    virtual void runClickResult(const Entry& entry) = 0;
    virtual void revealResult(const Entry& entry) = 0;  // it was left
    virtual void disable() { _display->setTouch(false); }
    virtual void tick(double dt) { _timeline.tick(dt); }
    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }

protected:
    void setUp() override;  // it takes touches

    // From the bonus atlas, over what is there.
    std::shared_ptr<Quad2d> addPicture(const std::string& id, Point at = {});
    // Coins that fade in while they rise, and stay.
    std::shared_ptr<Label> addAmount(std::int64_t coins, const TextStyle& style, double width, Point from,
                                     double rise = 0, double seconds = 0.5);
    void play(std::string_view sound) const { _screen.sounds()[sound].play(); }

    const BaseScreen& _screen;
    const std::shared_ptr<Container2d> _display = create<Container2d>();
    Timeline _timeline;
};

}  // namespace bonus::pick
