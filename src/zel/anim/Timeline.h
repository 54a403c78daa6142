#pragma once
#include <functional>
#include <memory>
#include <utility>
#include <vector>

#include "base/geom/Point.h"
#include "zel/anim/GameTween.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage::s2d {
class Display2d;
}

namespace zel::anim {

class TimelineRow;

// What can be put on a timeline, and on each of its rows.
class TimelineSteps {
public:
    using Node = std::shared_ptr<gpustage::s2d::Display2d>;
    using Ease = tween::TweenFunction;
    using Show = std::function<void(double value)>;  // it only shows: it adds no step, and ends nothing

    TimelineRow& add(GameTween tween, Show show);
    TimelineRow& wait(double seconds);
    // `call` is a method of `owner`, or a lambda that ends with `owner`; `args` are passed to it.
    template <class T, class F, class... Args>
    TimelineRow& call(T* owner, F call, Args... args) {
        auto signal = std::make_unique<signals::Signal<>>();
        signal->addOnce(owner, std::move(call), {}, std::move(args)...);
        return addCall(std::move(signal));
    }

    // These move a node from where it is when their turn comes. What fades in or pops up is hidden or small at once.
    TimelineRow& move(Node node, base::geom::Point to, double seconds, Ease ease = tween::TweenFcn::outQuad);
    TimelineRow& scale(Node node, double to, double seconds, Ease ease = tween::TweenFcn::outQuad);
    TimelineRow& turn(Node node, double radians, double seconds, Ease ease = tween::TweenFcn::outQuad);
    TimelineRow& fade(Node node, double alpha, double seconds, Ease ease = tween::TweenFcn::outQuad);
    TimelineRow& fadeIn(const Node& node, double seconds, Ease ease = tween::TweenFcn::outQuad);
    TimelineRow& fadeOut(const Node& node, double seconds, Ease ease = tween::TweenFcn::outQuad);
    TimelineRow& popUp(const Node& node, double seconds = 0.3);

protected:
    ~TimelineSteps() = default;
    virtual TimelineRow& row() = 0;

private:
    TimelineRow& addCall(std::unique_ptr<signals::Signal<>> call);
};

// Steps that come one after the other, and lose no time between them.
class TimelineRow final : public TimelineSteps {
public:
    void tick(double dt);
    void clear() { _steps.clear(); }
    bool isComplete() const { return _steps.empty(); }

private:
    friend class TimelineSteps;
    struct Step {
        GameTween tween;
        Show show;
        std::unique_ptr<signals::Signal<>> call;
    };

    TimelineRow& row() override { return *this; }

    std::vector<Step> _steps;
};

// Tweens, waits and calls, in rows that run side by side. Its owner ticks it, and what is under way ends with it.
//
//     _timeline.move(_gem, {0, -100}, 0.7).call(this, &Gem::showValue).wait(2).fadeOut(_gem, 0.5);
//     _timeline.turn(_gem, 1, 0.7);  // at the same time
//
// Whatever is put on the timeline itself begins a row, and what is put on a row follows in that. A call may add rows,
// clear the timeline or end its owner.
class Timeline final : public TimelineSteps {
public:
    Timeline() = default;
    Timeline(Timeline&&) = default;
    ~Timeline() { clear(); }

    void tick(double dt);  // what a call adds has this tick behind it already
    void finish();         // all that runs stands where it ends, and its calls are made
    void clear();

private:
    using Rows = std::vector<std::shared_ptr<TimelineRow>>;

    TimelineRow& row() override;

    std::shared_ptr<Rows> _rows;  // a tick under way holds them too
};

}  // namespace zel::anim

using zel::anim::Timeline;
