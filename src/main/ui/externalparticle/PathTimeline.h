#pragma once
#include "ParticlePath.h"
#include "Vocabulary.h"

namespace client::ui::externalparticle {

// The way along several paths, without a jump from one to the next. Each takes the same share of the progress, and is
// travelled at an even pace.
class PathTimeline {
public:
    explicit PathTimeline(const std::vector<ParticlePath>& paths);  // none at all, or an empty one, is an Error

    Point at(double progress) const;  // 0 to 1

private:
    struct Sample {
        Point place;
        double distance;  // from the start of its curve
    };
    using Curve = std::vector<Sample>;

    static Curve curveThrough(const std::vector<Point>& points, double curviness);

    std::vector<Curve> _curves;
};

}  // namespace client::ui::externalparticle
