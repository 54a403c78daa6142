#pragma once
#include <memory>
#include <optional>

#include "base/Object.h"
#include "base/geom/Point.h"
#include "zel/signals/Signal.h"
#include "zel/ui/control/HeldFinger.h"

namespace zel::gpustage::touch {
class SwipeEvent;
class TouchData;
}  // namespace zel::gpustage::touch
namespace zel::layout::core {
class UIBox;
}
namespace zel::ui::button {
class BaseButton;
}

namespace zel::ui::control {

// The working of a vertical scroll bar, whose looks its owner brings: a scrubber that slides along a track, and buttons
// that step.
class NewScrollControl : public base::Object {
public:
    using Box = std::shared_ptr<layout::core::UIBox>;

    NewScrollControl(double length, Box scrubber, Box background, bool stepByFullPage = false);

    signals::Signal<NewScrollControl&> signalUpdated;

    // `displayLength` is how much of the range can be seen at once.
    void setRange(double min, double max, double displayLength = 0);
    void setValue(double value, bool dispatchUpdate = true);
    double getValue() const { return _value; }
    void setScrollButtons(std::shared_ptr<button::BaseButton> incButton, std::shared_ptr<button::BaseButton> decButton);
    void enabled(bool enabled) { _enabled = enabled; }

protected:
    void setUp() override;

private:
    void scrubberTouchH(const gpustage::touch::SwipeEvent& event);
    void backgroundTouchH(const gpustage::touch::SwipeEvent& event);
    void follow(const gpustage::touch::TouchData& touch);
    void step(int direction);
    void placeScrubber();
    double travel() const { return _length - _scrubberLength; }
    // The value counts from 0: the minimum only bounds it.
    double fraction() const { return _max > _min ? _value / (_max - _min) : 0; }

    double _length;
    Box _scrubber;
    Box _background;
    bool _stepByFullPage;
    base::geom::Point _scrubberStart;
    double _min = 0;
    double _max = 1;
    double _value = 0;
    int _displayLength = 0;
    double _scrubberLength;
    bool _enabled = true;
    const std::shared_ptr<HeldFinger> _finger = base::create<HeldFinger>();  // on the scrubber
    double _grabOffset = 0;                                                  // in pixels
    std::shared_ptr<button::BaseButton> _incButton;
    std::shared_ptr<button::BaseButton> _decButton;
};

}  // namespace zel::ui::control
