#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::coinswarm {

// One swarm, as its caller follows it. Each signal comes once at most.
class IconSwarmGroup {
public:
    Signal<> signalCloseToBar;  // the first star is about to land; coins and gems don't tell
    Signal<> signalFirstHit;
    Signal<> signalComplete;  // its floating amount has gone too

private:
    friend class IconSwarmPanel;

    int _itemsInFlight = 0;
    bool _firstClose = false;
    bool _firstHit = false;
};

}  // namespace client::ui::panels::coinswarm
