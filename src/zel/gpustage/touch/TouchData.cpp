/*
 * Records the positions of one finger with the time between them, and derives distance, direction
 * and speed from that track. TouchInput calls setStart, then setMove for each move and setEnd
 * once; a move or end is recorded before its signal goes out, so listeners see the new position.
 */
#include "zel/gpustage/touch/TouchData.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "zel/gpustage/CoreDisplay.h"

namespace zel::gpustage::touch {

TouchData::TouchData() : _lastTime(platform::Clock::now()), _startTime(_lastTime) {}

// A track still held under the same finger id is used again, so the old hits go here. TouchInput
// fills `ground` and `pressed` only after this call.
void TouchData::setStart(const base::geom::Point& position) {
    _state = START;
    _positions.clear();
    _times.clear();
    _lastTime = _startTime = platform::Clock::now();
    lastHitDataList.clear();
    pressed.reset();
    ground = {};
    _startPosition = position;
    addPosition(position);
}

void TouchData::setMove(const base::geom::Point& position) {
    _state = MOVE;
    addPosition(position);
    signalUpdated.dispatch(*this);
}

void TouchData::setEnd(const base::geom::Point& position) {
    _state = END;
    addPosition(position);
    signalEnded.dispatch(*this);
}

void TouchData::addPosition(const base::geom::Point& position) {
    constexpr std::size_t LONGEST = 100;
    constexpr platform::Seconds SHORTEST = 4ms;  // a press and its first move may come at once
    const platform::Milliseconds now = platform::Clock::now();
    // With the minimum, 8 pixels in no time count as 2000 a second, not as infinite.
    _times.push_back(std::max<platform::Seconds>(now - _lastTime, SHORTEST));  // velocities divide by it
    _positions.push_back(position);
    _lastTime = now;
    // Both lists lose their oldest entry together, so an index means the same step in each; at
    // most 99 stay.
    if (_positions.size() == LONGEST) {
        _positions.erase(_positions.begin());
        _times.erase(_times.begin());
    }
}

platform::Seconds TouchData::getDuration() const {
    return platform::Clock::now() - _startTime;
}

base::geom::Point TouchData::getCurrentPosition() const {
    return _positions.empty() ? base::geom::Point{} : _positions.back();
}

base::geom::Point TouchData::getLastDelta() const {
    return _positions.size() < 2 ? base::geom::Point{} : _positions[_positions.size() - 2] - _positions.back();
}

std::string TouchData::getDirection() const {
    if (_positions.size() < 2) return DIRECTION_NONE;
    // Looks back two steps at most: of 5 positions, from index 2 to index 4.
    const base::geom::Point& reference = _positions[_positions.size() < 4 ? 0 : _positions.size() - 3];
    const base::geom::Point way = _positions.back() - reference;
    if (way == base::geom::Point{}) return DIRECTION_NONE;
    // The absolute angle folds up and down together, and the sign of y parts them again: (10, 8)
    // gives about 39 degrees, so it counts as down.
    const double angle = std::abs(std::atan2(way.y, way.x)) * 180 / std::numbers::pi;
    if (angle > 35 && angle < 145) return way.y > 0 ? DIRECTION_VERTICAL_DOWN : DIRECTION_VERTICAL_UP;
    return way.x > 0 ? DIRECTION_HORIZONTAL_LEFT_RIGHT : DIRECTION_HORIZONTAL_RIGHT_LEFT;
}

base::geom::Point TouchData::calcDeltaAverage(int sampleCount, double pastRatio) const {
    base::geom::Point average;
    const auto count = static_cast<int>(_positions.size());
    // A step needs a position before it, so index 0 is left out; with fewer than two positions the
    // result is zero.
    const int first = std::max(1, count - sampleCount);
    for (int i = first; i < count; ++i) {
        const auto at = static_cast<std::size_t>(i);
        const base::geom::Point step = (_positions[at] - _positions[at - 1]) * (1s / _times[at]);
        // At a ratio of 0.6, steps of 100 and then 200 pixels a second give 100 * 0.6 + 200 * 0.4
        // = 140.
        average = i == first ? step : average * pastRatio + step * (1 - pastRatio);
    }
    return average;
}

}  // namespace zel::gpustage::touch
