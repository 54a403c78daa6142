#pragma once
#include "Vocabulary.h"
#include "zel/anim/Timeline.h"

namespace client::piggybank {

// A full bank, a hammer, and what is left of the bank.
class PBSmash : public UIBox {
public:
    static constexpr double HEIGHT = 200;

    explicit PBSmash(std::shared_ptr<UIObject> pieces) : _pieces(std::move(pieces)) {}

    Signal<> signalBroken;

    void strike();
    void tick(double dt) { _timeline.tick(dt); }

protected:
    void setUp() override;

private:
    void breakH();
    void scatterShards();

    const std::shared_ptr<UIObject> _pieces;
    const std::shared_ptr<Container2d> _stage = create<Container2d>();  // around the middle
    std::shared_ptr<Quad2d> _bank;
    std::shared_ptr<Quad2d> _hammer;
    std::shared_ptr<Quad2d> _blow;
    Timeline _timeline;
};

}  // namespace client::piggybank
