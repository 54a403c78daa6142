#pragma once
#include <algorithm>
#include <cmath>

namespace machine::component::anticipation::reelview {

// Walks once along a path, and names evenly spaced places on the way: 0 is its start, 1 its end.
class PathSpawner {
public:
    explicit PathSpawner(double spacing) : _spacing(spacing) {}

    template <class F>
    void tick(double dt, double pathsPerSecond, F spawnAt) {
        if (_hasArrived || !(pathsPerSecond > 0)) return;
        _seconds += dt;
        const double progress = std::min(_seconds * pathsPerSecond, MOST_PROGRESS);
        _hasArrived = progress >= 1;
        if (_last != 0 && progress - _last <= _spacing) return;
        for (double at = _last == 0 ? 0 : _last + _spacing; at <= progress; at += _spacing) spawnAt(std::fmod(at, 1));
        _last = progress;
    }

private:
    static constexpr double MOST_PROGRESS = 2;  // whatever speed the console sets

    double _spacing;
    double _seconds = 0;
    double _last = 0;
    bool _hasArrived = false;
};

}  // namespace machine::component::anticipation::reelview
