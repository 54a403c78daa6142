#pragma once
#include "Vocabulary.h"

// The points that an emitter passes through.
struct ParticlePath {
    explicit ParticlePath(const Value& data) : curviness(data["curviness"].number(1)) {
        for (const Value& point : data["path"].items()) path.push_back({point["x"].number(), point["y"].number()});
    }

    std::vector<Point> path;
    double curviness;  // 0: straight from point to point; 1: smooth; more: rounder
};
