#pragma once
#include "machine/Forward.h"

namespace machine::resultdisplay {

// Stands for the symbol of one cell while that is shown off. It is made for one showing, and moves only when ticked.
class SymbolAnimation : public Object {
public:
    // The kinds by which a theme picks a symbol's animation
    static constexpr const char* TYPE_ROTATING = "ROTATING";
    static constexpr const char* TYPE_STD = "STD";
    static constexpr const char* TYPE_BLINKABLE = "BLINKABLE";

    SymbolAnimation(int reel, int row) : _reel(reel), _row(row) {}

    Signal<SymbolAnimation&> signalComplete;

    virtual void tick(double /*dt*/) {}
    virtual std::shared_ptr<Display2d> getDisplay() const { return nullptr; }
    int getRow() const { return _row; }
    int getReel() const { return _reel; }
    virtual double getDuration() const { return 0; }  // seconds

protected:
    void complete() { signalComplete.dispatch(*this); }

private:
    const int _reel;
    const int _row;
};

}  // namespace machine::resultdisplay

using machine::resultdisplay::SymbolAnimation;
