#pragma once
#include "Vocabulary.h"

namespace zel::ui::control {
class NewScrollControl;
}

namespace client::ui::scrollbar {

// The game's vertical scroll bar: a value from 0 to a maximum, set by its scrubber, its track and two arrows.
class ChromeUIScrollBar : public UIBox {
public:
    static constexpr double SCROLLBAR_WIDTH = 26;

    ChromeUIScrollBar(TextureGroup& textureGroup, double height);

    Signal<double> signalUpdated;
    Signal<bool> scrollBarVisibleChangeSignal;

    double getScrollTrackAreaLength() const { return _trackLength; }
    // `displayLength` is how much of the range is in view. A maximum of 0 hides the bar.
    void updateScrollBar(double max, double displayLength);
    void updateScrollBarScrubber(double value, bool dispatchUpdate = true);
    void enabled(bool enabled);

private:
    std::shared_ptr<zel::ui::control::NewScrollControl> _scrollControl;
    double _trackLength = 0;
};

}  // namespace client::ui::scrollbar
