/*
 * Plays two movies one after the other inside one container, so a caller can keep the same display
 * while its content is swapped.
 */
#pragma once
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::resultdisplay {

// A stack that grows, and then holds. It completes once, when it has grown.
class ExpandingSymbolMovie : public SymbolAnimation {
public:
    ExpandingSymbolMovie(int reel, int row, std::shared_ptr<FrameMovie2d> expand, std::shared_ptr<FrameMovie2d> hold);

    void tick(double dt) override;
    std::shared_ptr<Display2d> getDisplay() const override { return _container; }
    // Both parts count here, although completion is signalled as soon as the first ends.
    double getDuration() const override { return _expand->getDuration() + _hold->getDuration(); }

protected:
    void setUp() override;

private:
    void expandCompleteH();

    const std::shared_ptr<Container2d> _container = create<Container2d>();
    const std::shared_ptr<FrameMovie2d> _expand;
    const std::shared_ptr<FrameMovie2d> _hold;
    // Picks the movie that tick() drives; it is not set back.
    bool _isExpanded = false;
};

}  // namespace machine::resultdisplay

using machine::resultdisplay::ExpandingSymbolMovie;
