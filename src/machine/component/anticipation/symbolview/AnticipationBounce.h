/*
 * Declares the bounce, which scales a symbol up and back without needing a movie; its container
 * carries the picture and, where there is one, the shadow.
 */
#pragma once
#include "machine/MachineSymbol.h"
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::component::anticipation::symbolview {

// A symbol's still picture lifts off its shadow, and comes down again.
class AnticipationBounce : public SymbolAnimation {
public:
    AnticipationBounce(int reel, int row, const MachineSymbol& symbol, bool withShadow = true);

    void tick(double dt) override;
    std::shared_ptr<Display2d> getDisplay() const override { return _container; }

private:
    void lift(double height);

    const std::shared_ptr<Container2d> _container = create<Container2d>();
    const std::shared_ptr<Quad2d> _symbolQuad;
    // Stays null if the symbol has no shadow or the caller wants none.
    std::shared_ptr<Quad2d> _shadowQuad;
    GameTween _tween;
    bool _isFalling = false;
};

}  // namespace machine::component::anticipation::symbolview
