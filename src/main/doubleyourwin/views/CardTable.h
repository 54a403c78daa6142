#pragma once
#include "Vocabulary.h"
#include "main/doubleyourwin/models/CardTypes.h"
#include "zel/anim/Timeline.h"
#include "zel/gpustage/gpu/Container3d.h"

namespace client::doubleyourwin::views {

// The cards of the gamble: a pile whose top card turns, and beside it the last ones, the newest first.
class CardTable {
public:
    // Seconds
    static constexpr double TURN_TIME = 0.5;
    static constexpr double FILE_TIME = 1;

    explicit CardTable(const std::vector<models::Card>& previousCards);

    const std::shared_ptr<UIBox> mainCard = create<UIBox>(nullptr, "mainCard");
    const std::shared_ptr<UIBox> historyBox = create<UIBox>(nullptr, "historyBox");

    void turn(models::Card card);
    void file(models::Card card);  // the turned one travels to the others
    void tick(double dt) { _motions.tick(dt); }

private:
    using Container3d = zel::gpustage::gpu::Container3d;

    void shiftHistory();

    const std::shared_ptr<Container3d> _flip = create<Container3d>();
    const std::shared_ptr<Container3d> _faceSide = create<Container3d>();
    std::vector<std::shared_ptr<Quad2d>> _history;
    Timeline _motions;
};

}  // namespace client::doubleyourwin::views
