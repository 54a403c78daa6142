#pragma once
#include "machine/theme/zazavizuriro/WildWestSelectSfx.h"
#include "zel/anim/Timeline.h"

namespace machine::theme::zazavizuriro {

// A row of rolling digits that lock on a prize, one by one from the right.
class PrizeCounter : public Object {
public:
    static constexpr const char* ID = "SackPrize";

    // It has two places more than the bet, or as many as the prize needs.
    PrizeCounter(std::shared_ptr<TextureGroup> textGroup, WildWestSelectSfx sounds, std::int64_t prize,
                 std::int64_t totalBet);

    Signal<> signalLocked;

    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }  // around its middle
    void hurry();
    void tick(double dt);

protected:
    void setUp() override;

private:
    struct Place {
        std::shared_ptr<Container2d> display;
        std::shared_ptr<UIBox> box;
        std::shared_ptr<UIBitmapText> text;
        int digit = 0;
    };

    static void show(Place& place, int digit);
    void roll();
    void lockNext();
    void playRollSound() const;

    const std::shared_ptr<TextureGroup> _textGroup;
    const WildWestSelectSfx _sounds;
    const std::string _prize;
    const std::shared_ptr<Container2d> _display = create<Container2d>();
    std::vector<Place> _places;
    int _locked = 0;
    bool _isHurried = false;
    double _sinceRoll = 0;  // seconds
    TickTimeout _timeouts;
    Timeline _motions;
};

}  // namespace machine::theme::zazavizuriro
