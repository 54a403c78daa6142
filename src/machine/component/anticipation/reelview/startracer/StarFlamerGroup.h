#pragma once
#include "machine/component/anticipation/reelview/startracer/StarFlamer.h"

namespace machine::component::anticipation::reelview::startracer {

// One comet. On the sides its tail rides with its head; along the top and the bottom a recorded sweep plays.
class StarFlamerGroup : public Container2d {
public:
    enum class Edge { TOP = 1, RIGHT, BOTTOM, LEFT };

    struct Head {
        Point position;
        Edge edge = Edge::BOTTOM;
        double movement = 0;  // since the last tick
        bool hasTurned = false;
        bool nearsCorner = false;  // the side that it is about to leave shows whole
    };

    explicit StarFlamerGroup(std::shared_ptr<const StarCourse> course);

    void tick(const Head& head);

private:
    void turn(const Head& head);

    const std::shared_ptr<const StarCourse> _course;
    const std::shared_ptr<StarFlamer> _corner;
    const std::shared_ptr<StarFlamer> _left;
    const std::shared_ptr<StarFlamer> _right;
    const std::shared_ptr<Container2d> _cornerContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _leftContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _rightContainer = create<Container2d>();
};

}  // namespace machine::component::anticipation::reelview::startracer
