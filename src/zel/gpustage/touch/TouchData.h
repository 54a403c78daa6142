#pragma once
#include <optional>
#include <string>
#include <vector>

#include "base/Object.h"
#include "base/geom/Point.h"
#include "platform/Clock.h"
#include "zel/gpustage/HitTestProcess.h"
#include "zel/gpustage/touch/Ground.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage::touch {

// The track of one finger, from its start to its end, in pixels of the GPU surface.
class TouchData : public base::Object {
public:
    enum State { HOVER, START, MOVE, END };

    static constexpr const char* DIRECTION_HORIZONTAL_LEFT_RIGHT = "DIRECTION_HORIZONTAL_LEFT_RIGHT";
    static constexpr const char* DIRECTION_HORIZONTAL_RIGHT_LEFT = "DIRECTION_HORIZONTAL_RIGHT_LEFT";
    static constexpr const char* DIRECTION_VERTICAL_UP = "DIRECTION_VERTICAL_UP";
    static constexpr const char* DIRECTION_VERTICAL_DOWN = "DIRECTION_VERTICAL_DOWN";
    static constexpr const char* DIRECTION_NONE = "DIRECTION_NONE";

    TouchData();

    signals::Signal<TouchData&> signalUpdated;
    signals::Signal<TouchData&> signalEnded;

    void setStart(const base::geom::Point& position);
    void setMove(const base::geom::Point& position);
    void setEnd(const base::geom::Point& position);

    State getState() const { return _state; }
    platform::Seconds getDuration() const;
    const base::geom::Point& getStartPosition() const { return _startPosition; }
    base::geom::Point getCurrentPosition() const;
    const std::vector<base::geom::Point>& getPositionList() const { return _positions; }

    // Both point against the motion.
    base::geom::Point getLastDelta() const;
    base::geom::Point getStartDelta() const { return _startPosition - getCurrentPosition(); }

    std::string getDirection() const;
    // Pixels a second over the last steps, the latest counting most.
    base::geom::Point calcDeltaAverage(int sampleCount = 6, double pastRatio = 0.6) const;

    std::vector<HitData> lastHitDataList;  // what the last event of this finger hit
    std::optional<HitData> pressed;        // the innermost node that it came down on
    Ground ground;
    base::geom::Point restingPosition;  // where it was when the last finger came down

private:
    void addPosition(const base::geom::Point& position);

    State _state = HOVER;
    platform::Milliseconds _lastTime;
    platform::Milliseconds _startTime;
    std::vector<base::geom::Point> _positions;  // oldest first
    std::vector<platform::Seconds> _times;      // that each took
    base::geom::Point _startPosition;
};

}  // namespace zel::gpustage::touch
