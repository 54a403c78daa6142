#pragma once
#include <optional>

#include "zel/anim/GameTween.h"
#include "zel/ui/control/GridScrollControl.h"

namespace zel::gpustage::touch {
class SwipeEvent;
}

namespace zel::ui::control {

class ScrollGesture;

// A grid list that follows the finger. Pulled past its refresh item and let go, it waits there until its owner has
// refreshed it and calls retreatRefresh(). Its owner ticks it.
class TouchGridScrollControl : public GridScrollControl {
public:
    TouchGridScrollControl();

    signals::Signal<> signalStartInteraction;  // the first touch since the list began anew
    signals::Signal<> signalInteractionFinished;
    signals::Signal<double> signalUpdated;  // for lists that tell their position

    void setEnabled(bool enabled);
    void scrollEnabled(bool enabled);
    bool scrollEnabled() const;
    void tick(double dt);

    void retreatRefresh();
    void clearTween() { _snap.reset(); }
    bool isStopped() const;
    void resetStartPoint();
    void setAwaitingInteraction() { _hadInteraction = false; }

protected:
    void setUp() override;
    void updateSize() override;

private:
    void pressedH(const gpustage::touch::SwipeEvent& event);
    void releasedH();
    void snapTo(double target);
    void tickSnap(double dt);
    bool isNearTop() const { return getScroll() <= getViewCount(); }

    bool _touchEnabled = true;
    std::shared_ptr<ScrollGesture> _gesture;
    std::optional<anim::GameTween> _snap;
    bool _awaitsRetreat = false;
    bool _retreatsWhenReady = false;
};

}  // namespace zel::ui::control
