#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs::levelup::components {

// A glow that steps clockwise from lamp to lamp of a frame. It stands in a box of no size in the frame's middle.
class MovingLight : public UIBox {
public:
    explicit MovingLight(std::size_t firstLamp) : _lamp(firstLamp) {}

    void tick(double dt);

protected:
    void setUp() override;

private:
    void moveToLamp();

    std::size_t _lamp;
    double _time = 0;  // at this lamp
};

}  // namespace client::ui::dialogs::levelup::components
