/*
 * Plays animations in rows: the steps of one row follow each other, and the rows run side by side.
 * The builder methods append a step, either a tween with a function that shows its value or a
 * signal to dispatch, and return the row it went to. Timeline::tick() passes the time to each row,
 * which spends it on its steps from the front. Signal handlers may add rows or clear the timeline
 * in the middle of a tick, and much of the order here serves that.
 */
#include "zel/anim/Timeline.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <optional>

#include "zel/gpustage/s2d/Display2d.h"

namespace zel::anim {

namespace {

constexpr double SMALL = 0.6;  // what pops up starts at this scale

// Shows a property on its way from what it is at the first call.
template <class Value, class Set>
TimelineSteps::Show from(Value (*get)(const TimelineSteps::Node&), TimelineSteps::Node node, Set set) {
    return [get, node = std::move(node), set = std::move(set), start = std::optional<Value>()](double way) mutable {
        // Read late, so that a step that waits its turn starts where the one before it left the
        // node. After a move to x 100, a queued move to 50 runs from 100, wherever the node was
        // when both were added.
        if (!start) start = get(node);
        set(*node, *start, way);
    };
}

}  // namespace

TimelineRow& TimelineSteps::add(GameTween tween, Show show) {
    TimelineRow& row = this->row();
    // With nothing ahead of it the step shows its first value now, not a tick later, which also
    // fixes its start. It has to happen before the function is moved into the row, and the start
    // it read moves along with it.
    if (row.isComplete() && show) show(tween.getValue());
    row._steps.push_back({tween, std::move(show), nullptr});
    return row;
}

TimelineRow& TimelineSteps::wait(double seconds) {
    // The tween only measures time; with no function to show it, its value of 0 goes nowhere.
    return add({0, 0, seconds}, nullptr);
}

TimelineRow& TimelineSteps::addCall(std::unique_ptr<signals::Signal<>> call) {
    TimelineRow& row = this->row();
    // The tween is a filler: tick() sees the call and never runs it.
    row._steps.push_back({{0, 0, 0}, nullptr, std::move(call)});
    return row;
}

TimelineRow& TimelineSteps::move(Node node, base::geom::Point to, double seconds, Ease ease) {
    return add({0, 1, seconds, ease},
               from<base::geom::Point>([](const Node& moved) { return moved->getPosition(); }, std::move(node),
                                       [to](auto& moved, base::geom::Point start, double way) {
                                           moved.setPosition(std::lerp(start.x, to.x, way),
                                                             std::lerp(start.y, to.y, way));
                                       }));
}

TimelineRow& TimelineSteps::scale(Node node, double to, double seconds, Ease ease) {
    // Reads the horizontal scale alone and writes both, so the node is taken to be scaled evenly.
    return add({0, 1, seconds, ease},
               from<double>([](const Node& scaled) { return scaled->getScaleX(); }, std::move(node),
                            [to](auto& scaled, double start, double way) {
                                scaled.setScale(std::lerp(start, to, way), std::lerp(start, to, way));
                            }));
}

TimelineRow& TimelineSteps::turn(Node node, double radians, double seconds, Ease ease) {
    return add({0, 1, seconds, ease},
               from<double>([](const Node& turned) { return turned->getAngle(); }, std::move(node),
                            [radians](auto& turned, double start, double way) {
                                turned.setAngle(std::lerp(start, radians, way));
                            }));
}

TimelineRow& TimelineSteps::fade(Node node, double alpha, double seconds, Ease ease) {
    return add({0, 1, seconds, ease}, from<double>([](const Node& faded) { return faded->alpha(); }, std::move(node),
                                                   [alpha](auto& faded, double start, double way) {
                                                       const double now = std::lerp(start, alpha, way);
                                                       faded.alpha(now);
                                                       // At alpha 0 the node is hidden, not just
                                                       // transparent, and it comes back with the first
                                                       // value above 0.
                                                       faded.setVisible(now > 0);
                                                   }));
}

TimelineRow& TimelineSteps::fadeIn(const Node& node, double seconds, Ease ease) {
    // Done at once, even if the fade has to wait behind other steps, so the node stays unseen
    // until its turn. fadeOut() in contrast leaves the node alone until then.
    node->alpha(0);
    node->setVisible(false);
    return fade(node, 1, seconds, ease);
}

TimelineRow& TimelineSteps::fadeOut(const Node& node, double seconds, Ease ease) {
    return fade(node, 0, seconds, ease);
}

TimelineRow& TimelineSteps::popUp(const Node& node, double seconds) {
    node->setScale(SMALL, SMALL);
    // The curve overshoots before it settles: where it gives 1.1, the scale is 0.6 + 0.4 * 1.1 =
    // 1.04.
    return scale(node, 1, seconds, tween::TweenFcn::outBack);
}

void TimelineRow::tick(double dt) {
    while (!_steps.empty()) {
        Step& step = _steps.front();
        // Taken out of the step first, because the erase below destroys the step.
        const auto call = std::move(step.call);
        if (!call) {
            // What is left of the time goes to the next step. With steps of 0.5 and 0.3 seconds, a
            // tick of 0.7 ends the first and gives the second 0.2.
            dt = step.tween.tick(dt);
            if (step.show) step.show(step.tween.getValue());
            if (!step.tween.isComplete()) return;
        }
        _steps.erase(_steps.begin());
        // Comes after the erase, so a handler that adds steps or clears the row finds it
        // consistent, and the call can't run twice. The reference to the step is no longer valid
        // here.
        if (call) call->dispatch();
    }
}

TimelineRow& Timeline::row() {
    if (!_rows) _rows = std::make_shared<Rows>();
    return *_rows->emplace_back(std::make_shared<TimelineRow>());
}

void Timeline::tick(double dt) {
    // A second owner: if a handler clears the timeline, the list lives on until this tick ends.
    const auto rows = _rows;
    if (!rows) return;
    const std::size_t count = rows->size();
    // Rows added during the tick wait for the next one, hence the count taken beforehand. The size
    // is asked again each time because clear() may have emptied the list.
    for (std::size_t index = 0; index < std::min(count, rows->size()); ++index) {
        // Holds the row while it runs, since clear() lets go of it.
        const auto row = (*rows)[index];
        row->tick(dt);
    }
    // Left to the end, so that no index shifts during the loop.
    std::erase_if(*rows, [](const auto& row) { return row->isComplete(); });
}

void Timeline::finish() {
    // So large that taking off a step's duration hardly changes it, so it lasts for every step of
    // a row: the end values are shown and the calls dispatched in order. Rows that those calls add
    // are not run.
    tick(std::numeric_limits<double>::max());
}

void Timeline::clear() {
    // Emptied rather than dropped, so that a tick under way ends.
    Rows ended;
    // The member is null from here on, so a row added next goes to a new list that a tick under
    // way doesn't touch.
    if (const auto rows = std::exchange(_rows, nullptr)) ended.swap(*rows);
    // A row that is being ticked is also held by tick(), so dropping it from the list alone would
    // not stop its remaining steps.
    for (const auto& row : ended) row->clear();
}

}  // namespace zel::anim
