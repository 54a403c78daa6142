#include "zel/gpustage/touch/TouchInput.h"

#include <algorithm>
#include <cmath>

#include "Log.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/touch/TouchData.h"

namespace zel::gpustage::touch {

namespace {

using platform::window::PointerEvent;

constexpr double CLICK_INCHES = 0.2;

// Calls `call` for each node that gets an event of its kind: touchable ones, up to the first that blocks.
template <class F>
void deliver(const std::vector<HitData>& hits, F call) {
    for (const HitData& hit : hits) {
        if (!hit.display->canTouch()) continue;
        call(hit);
        if (hit.display->canBlockTouch()) return;
    }
}

// Whether a finger on `hits` is still on `display`: nothing that blocks lies before it.
bool isReached(const std::vector<HitData>& hits, const CoreDisplay& display) {
    for (const HitData& hit : hits) {
        if (hit.display.get() == &display) return true;
        if (hit.display->canBlockTouch()) return false;
    }
    return false;
}

bool isIn(const std::vector<HitData>& hits, const CoreDisplay& display) {
    return std::ranges::any_of(hits, [&](const HitData& hit) { return hit.display.get() == &display; });
}

// What takes touches together with its parts, such as a list with its rows, may change them at every tap: who taps on
// means the next ones, too.
bool isPartOfPressed(const Ground& ground, const CoreDisplay& display) {
    return std::ranges::any_of(ground.pressed, [&](const auto& node) {
        const auto whole = node.lock();
        const ContainerI* const parent = display.getParent();
        return whole && whole->getParent() && !whole->canBlockTouch() && parent && parent->isWithin(*whole);
    });
}

// Who drums on a thing that takes no touches yet means it as soon as it does.
bool wasShown(const Ground& ground, const CoreDisplay& display) {
    return std::ranges::any_of(ground.untouchable, [&](const auto& node) {
        const auto shown = node.lock();
        return shown && (shown.get() == &display || (shown->getParent() && shown->getParent()->isWithin(display)));
    });
}

std::vector<HitData> findAt(const GpuStage& stage, const base::geom::Point& position, double reach = 0) {
    HitTestProcess process(position.x, position.y, reach);
    stage.getRootContainer().hitTest(process, false);
    return process.getHitDataList();
}

std::string positionText(const char* what, const base::geom::Point& position) {
    return what + base::Value(position.x).toText() + "," + base::Value(position.y).toText();
}

}  // namespace

void TouchInput::cancelTouch(bool all) {
    _cancelled = true;
    if (all) _tracks.clear();
}

void TouchInput::ignoreInputFor(platform::Seconds time) {
    Log::debug(&_stage, "ignoreInputFor", time.count());
    _ignoredUntil = platform::Clock::now() + time;
    while (!_tracks.empty()) {
        const auto& [id, track] = *_tracks.begin();
        handle({.kind = PointerEvent::CANCEL, .position = track->getCurrentPosition() + _offset, .id = id});
    }
}

bool TouchInput::isListening() const {
    return _enabled && platform::Clock::now() >= _ignoredUntil;
}

// What a native object has taken is a click, too: it may close there, and uncover others.
void TouchInput::note(const PointerEvent& event) {
    if (event.kind == PointerEvent::DOWN) _isTakenElsewhere = true;
    if (event.kind == PointerEvent::UP && std::exchange(_isTakenElsewhere, false)) {
        _clicks = {{event.position - _offset, platform::Clock::now(), {}}};
    }
}

bool TouchInput::isSecondClick(const base::geom::Point& position, platform::Milliseconds lateness) const {
    const auto since = platform::Clock::now() - lateness - platform::window::LONGEST_DOUBLE_CLICK;
    return std::ranges::any_of(_clicks, [&](const Click& first) {
        if (first.endedAt <= since || !isTap(first.position, position)) return false;
        bool hitsTheSame = true;
        deliver(findAt(_stage, position), [&](const HitData& hit) {
            hitsTheSame =
                hitsTheSame && (couldTouch(first.ground, *hit.display) || isPartOfPressed(first.ground, *hit.display) ||
                                wasShown(first.ground, *hit.display));
        });
        return !hitsTheSame;
    });
}

void TouchInput::ignoreSecondClick() {
    for (Click& click : _clicks) click.ground = {};
}

// Who clicks on and on has not meant either what comes up meanwhile.
void TouchInput::rememberIgnored(const base::geom::Point& position) {
    const auto now = platform::Clock::now();
    std::erase_if(_clicks,
                  [&](const Click& click) { return click.endedAt <= now - platform::window::LONGEST_DOUBLE_CLICK; });
    const Hits hits = findAt(_stage, position);
    Click& click = _clicks.emplace_back(position, now, groundAt(position, hits));
    deliver(hits, [&](const HitData& hit) { click.ground.pressed.push_back(hit.display); });
}

void TouchInput::handle(const PointerEvent& event) {
    const int id = _multitouch ? event.id : 1;
    const base::geom::Point position = event.position - _offset;
    _cancelled = false;
    if (event.kind == PointerEvent::DOWN) _isTakenElsewhere = false;
    if (event.kind == PointerEvent::CANCEL) {
        // The system took the finger: for the nodes it has left them, and no one is told of a release.
        if (const auto at = _tracks.find(id); at != _tracks.end()) {
            const Track track = at->second;
            _tracks.erase(at);
            if (track->getState() == TouchData::END) return;  // this comes out of its own end
            _mayClick = false;
            track->setEnd(position);
            const Hits hits = track->lastHitDataList;
            deliver(hits, [&](const HitData& hit) { send(SwipeEvent::OUT, track, hit); });
        }
        return;
    }
    if (!isListening()) {
        // Nobody hears of it, but the finger is gone.
        if (event.kind == PointerEvent::UP) _tracks.erase(id);
        return;
    }
    if (event.kind == PointerEvent::DOWN && isSecondClick(position, event.lateness)) return rememberIgnored(position);
    _stage.signalInteraction.dispatch();

    const Hits hits = findAt(_stage, position);
    switch (event.kind) {
        case PointerEvent::DOWN:
            down(id, position, hits);
            break;
        case PointerEvent::UP:
            up(id, position, hits);
            break;
        default:
            if (const auto at = _tracks.find(id); at != _tracks.end()) move(Track(at->second), position, hits);
    }
    if (const auto at = _tracks.find(id); at != _tracks.end()) at->second->lastHitDataList = hits;
}

void TouchInput::down(int id, const base::geom::Point& position, const Hits& hits) {
    Log::debug(&_stage, positionText("Start: ", position));
    Track& held = _tracks[id];
    if (!held) held = base::create<TouchData>();
    const Track track = held;
    track->setStart(position);
    track->ground = groundAt(position, hits);
    _mayClick = true;
    for (const auto& [finger, resting] : _tracks) resting->restingPosition = resting->getCurrentPosition();
    deliver(hits, [&](const HitData& hit) {
        track->pressed = hit;
        track->ground.pressed.push_back(hit.display);
        send(SwipeEvent::DOWN, track, hit);
    });
}

Ground TouchInput::groundAt(const base::geom::Point& position, const Hits& hits) const {
    Ground ground{.position = position};
    for (const HitData& hit : around(position)) ground.nearby.push_back({hit.display, hit.display->canBlockTouch()});
    for (const HitData& hit : hits) {
        if (!hit.display->canTouch()) {
            ground.untouchable.push_back(hit.display);
        } else if (hit.display->canBlockTouch()) {
            break;
        }
    }
    return ground;
}

void TouchInput::move(const Track& track, const base::geom::Point& position, const Hits& hits) {
    track->setMove(position);
    const Hits before = track->lastHitDataList;
    deliver(before, [&](const HitData& hit) {
        if (!isReached(hits, *hit.display)) send(SwipeEvent::OUT, track, hit);
    });
    deliver(hits, [&](const HitData& hit) {
        if (!isReached(before, *hit.display)) send(SwipeEvent::OVER, track, hit);
    });
    deliver(hits, [&](const HitData& hit) { send(SwipeEvent::MOVE, track, hit); });
    if (!isTap(track->restingPosition, position)) _mayClick = false;
}

void TouchInput::up(int id, const base::geom::Point& position, const Hits& below) {
    const auto at = _tracks.find(id);
    if (at == _tracks.end()) return;
    const Track track = at->second;
    const bool clicks = _mayClick && isTap(track->getStartPosition(), position);
    const Hits hits = clicks ? leftFrom(*track, position, below) : below;
    Hits clicked;  // as all stands now: whoever hears of the end may change it
    deliver(hits, [&](const HitData& hit) {
        if (clicks && couldTouch(track->ground, *hit.display)) clicked.push_back(hit);
    });
    if (clicks) _clicks = {{position, platform::Clock::now(), track->ground}};
    track->setEnd(position);
    Log::debug(&_stage, positionText("End: ", position));
    deliver(hits, [&](const HitData& hit) {
        send(SwipeEvent::UP, track, hit);
        if (isIn(clicked, *hit.display)) send(SwipeEvent::CLICK, track, hit);
    });
    if (const auto still = _tracks.find(id); still != _tracks.end() && still->second == track) _tracks.erase(still);
}

bool TouchInput::isTap(const base::geom::Point& from, const base::geom::Point& to) const {
    return std::hypot(to.x - from.x, to.y - from.y) <= CLICK_INCHES * _stage.getNativeStage().dpi();
}

void TouchInput::send(SwipeEvent::Type type, const Track& track, const HitData& hit) {
    _stage.sendSwipeSignal(*hit.display, SwipeEvent(type, *track, hit, _stage));
}

// A button that moves, such as that of a dialog which still grows, takes the finger along that has come down on it.
TouchInput::Hits TouchInput::leftFrom(const TouchData& track, const base::geom::Point& position,
                                      const Hits& below) const {
    if (!track.pressed) return below;
    const HitData& pressed = *track.pressed;
    if (!pressed.display->canBlockTouch() || isReached(below, *pressed.display)) return below;
    const base::geom::Matrix4 toSurface =
        _stage.getRootContainer().getTransform() * pressed.display->getGlobalTransform();
    const base::geom::Point way = toSurface.transform(pressed.localPosition) - track.getStartPosition();
    const Hits along = findAt(_stage, position + way);
    return isReached(along, *pressed.display) ? along : below;
}

// What a finger can touch without leaving for good, in the order of a hit test. What lies in a node that blocks hears
// nothing.
TouchInput::Hits TouchInput::around(const base::geom::Point& position) const {
    Hits nearby;
    for (const HitData& hit : findAt(_stage, position, CLICK_INCHES * _stage.getNativeStage().dpi())) {
        const ContainerI* parent = hit.display->getParent();
        const bool isInside = !nearby.empty() && nearby.back().display->canBlockTouch() && parent &&
                              parent->isWithin(*nearby.back().display);
        if (hit.display->canTouch() && !isInside) nearby.push_back(hit);
    }
    return nearby;
}

// A thumb rolls, and clicks what it leaves from. But what has come under it since it came down, such as a dialog, or
// was uncovered, is not what it meant.
bool TouchInput::couldTouch(const Ground& ground, const CoreDisplay& display) const {
    const auto is = [&](const auto& node) { return node.lock().get() == &display; };
    if (std::ranges::any_of(ground.pressed, is)) return true;
    bool hasCome = false;  // to where the finger came down
    deliver(findAt(_stage, ground.position), [&](const HitData& hit) { hasCome |= hit.display.get() == &display; });
    if (hasCome) return false;
    const Hits now = around(ground.position);
    for (const auto& [node, blocks] : ground.nearby) {
        if (is(node)) return true;
        const auto held = node.lock();
        if (blocks && !(held && isIn(now, *held))) return false;
    }
    return false;
}

}  // namespace zel::gpustage::touch
