/*
 * Keeps one position per sound: add() replaces an earlier one and returns the object for chaining,
 * and getPoint() throws for an unknown name, so ask contains() first.
 */
#pragma once
#include "Vocabulary.h"

namespace machine::component::audio {

// Positions in sounds, by the sound's id.
class JumpPoints {
public:
    JumpPoints& add(const std::string& name, Seconds point) {
        _points[name] = point;
        return *this;
    }
    bool contains(const std::string& name) const { return _points.contains(name); }
    Seconds getPoint(const std::string& name) const { return _points.at(name); }

private:
    std::map<std::string, Seconds> _points;
};

}  // namespace machine::component::audio
