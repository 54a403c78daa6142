#pragma once
#include "main/ui/scrollbar/ChromeUIScrollBar.h"
#include "main/ui/scrollbar/SimpleDrager.h"

namespace client::ui::scrollbar {

// A window onto something that may be taller: dragged or flicked anywhere, or moved by the bar at its right.
class ScrollPane : public UIBox {
public:
    // The arrows and the track move it by `step`: a row of a list, or two lines of a text.
    ScrollPane(TextureGroup& textureGroup, std::shared_ptr<UIObject> content, double width, double height,
               double step = 44);

    static double innerWidth(double width) { return width - ChromeUIScrollBar::SCROLLBAR_WIDTH - GAP; }

    void contentChanged();                               // shows its top
    void fadeOut(const std::string& maskId);             // at its edges
    bool canScroll(double way) const;                    // with the finger: down if it is positive
    void enabled(bool enabled);                          // false: neither finger nor bar moves it
    void centreWhatFits();                               // what is lower than the pane stands in its middle
    void setCoasting(bool coasts) { _coasts = coasts; }  // after a flick
    bool scrolls() const { return _travel > 0; }
    void showPart(double part);  // 0 shows the top, 1 the end

private:
    static constexpr double GAP = 6;

    void dragH(Point way);
    void scrollTo(double scrolled);

    const std::shared_ptr<UIBox> _pane = create<UIBox>();
    const std::shared_ptr<UIObject> _content;
    const std::shared_ptr<ChromeUIScrollBar> _bar;
    const std::shared_ptr<SimpleDrager> _drager = create<SimpleDrager>();
    const double _step;
    bool _coasts = true;
    bool _centresWhatFits = false;
    double _top = 0;  // of the content, unscrolled
    double _travel = 0;
    double _scrolled = 0;
};

}  // namespace client::ui::scrollbar
