#pragma once
#include "Vocabulary.h"

namespace bonus {

// Makes the node take touches. The handler ends with its owner.
template <class Owner, class Handler>
void onClick(Container2d& node, Owner* owner, Handler handler) {
    node.setTouch(true);
    node.signalTouch.add(owner, [handler](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) handler();
    });
}

// Who shoots on at one place means whatever comes there: its first click is no second one.
inline void makeShootingRange(Container2d& layer, const Rectangle& area) {
    layer.setTounchBounds(area);
    layer.setTouch(true, false);
}

}  // namespace bonus
