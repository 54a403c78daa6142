#pragma once
#include <map>
#include <memory>
#include <vector>

#include "base/geom/Point.h"
#include "platform/window/PointerEvent.h"
#include "zel/gpustage/HitTestProcess.h"
#include "zel/gpustage/touch/Ground.h"
#include "zel/gpustage/touch/SwipeEvent.h"

namespace zel::gpustage::touch {

class TouchData;

// The stage's half that turns fingers into events of the nodes below them. One hit test an event: the list that it
// gives, from the outermost container inwards and from the topmost sibling down, is walked until a node blocks.
class TouchInput {
public:
    TouchInput(GpuStage& stage, bool allowMultitouch) : _stage(stage), _multitouch(allowMultitouch) {}

    void note(const platform::window::PointerEvent& event);  // also of those that a native object takes
    void handle(const platform::window::PointerEvent& event);
    void setOffset(double x, double y) { _offset = {x, y}; }

    int getTouchCount() const { return static_cast<int>(_tracks.size()); }
    void cancelTouch(bool all);
    void ignoreInputFor(platform::Seconds time);
    // Many people click everything twice. For a moment, nobody hears of a second click that would hit what the first
    // did not find there. In pixels of the surface.
    bool isSecondClick(const base::geom::Point& position, platform::Milliseconds lateness = 0ms) const;
    // Nor of one that hits the same: the first click has given that another meaning.
    void ignoreSecondClick();
    void resetTouchData() { _tracks.clear(); }
    void setInputEnabled(bool enabled) { _enabled = enabled; }
    bool isListening() const;
    bool isCancelled() const { return _cancelled; }

private:
    using Hits = std::vector<HitData>;
    using Track = std::shared_ptr<TouchData>;
    struct Click {
        base::geom::Point position;
        platform::Milliseconds endedAt;
        Ground ground;
    };

    void rememberIgnored(const base::geom::Point& position);
    Ground groundAt(const base::geom::Point& position, const Hits& hits) const;
    void down(int id, const base::geom::Point& position, const Hits& hits);
    void move(const Track& track, const base::geom::Point& position, const Hits& hits);
    void up(int id, const base::geom::Point& position, const Hits& below);
    bool isTap(const base::geom::Point& from, const base::geom::Point& to) const;
    void send(SwipeEvent::Type type, const Track& track, const HitData& hit);
    Hits leftFrom(const TouchData& track, const base::geom::Point& position, const Hits& below) const;
    Hits around(const base::geom::Point& position) const;
    bool couldTouch(const Ground& ground, const CoreDisplay& display) const;

    GpuStage& _stage;
    bool _multitouch;
    bool _enabled = true;
    bool _cancelled = false;  // for the event under way
    platform::Milliseconds _ignoredUntil = 0ms;
    std::vector<Click> _clicks;      // the last that was heard, and those since that were not
    bool _isTakenElsewhere = false;  // the last press, by a native object
    base::geom::Point _offset;
    std::map<int, Track> _tracks;
    bool _mayClick = false;  // until a finger has gone too far
};

}  // namespace zel::gpustage::touch
