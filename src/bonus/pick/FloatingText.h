#pragma once
#include "Vocabulary.h"

namespace bonus::pick {

// An amount or a title that fades in while it drifts to its place, and stays there. Its owner ticks it.
class FloatingText {
public:
    // The places are those of its middle.
    FloatingText(Container2d& parent, std::shared_ptr<UIObject> text, Point from, Point to, double seconds)
        : _from(from), _to(to), _flight(0, 1, seconds) {
        _box->setFixedSize(0, 0);
        _box->addChild(std::move(text));
        parent.addChild(_box->getDisplay());
        tick(0);
    }

    void tick(double dt) {
        if (_hasArrived) return;
        _flight.tick(dt);
        const double t = _flight.getValue();
        _box->getDisplay()->setPosition(std::lerp(_from.x, _to.x, t), std::lerp(_from.y, _to.y, t));
        _box->getDisplay()->alpha(t);
        _hasArrived = _flight.isComplete();
    }

private:
    const std::shared_ptr<UIBox> _box = create<UIBox>();
    const Point _from;
    const Point _to;
    GameTween _flight;
    bool _hasArrived = false;
};

}  // namespace bonus::pick
