#pragma once
#include "Vocabulary.h"

namespace machine::component::audio {

// Positions in sounds, in seconds, by the sound's id.
class JumpPoints {
public:
    JumpPoints& add(const std::string& name, double seconds) {
        _points[name] = seconds;
        return *this;
    }
    bool contains(const std::string& name) const { return _points.contains(name); }
    double getPoint(const std::string& name) const { return _points.at(name); }

private:
    std::map<std::string, double> _points;
};

}  // namespace machine::component::audio
