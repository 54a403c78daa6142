#pragma once
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::resultdisplay {

// How the revealed symbol comes up behind a mystery symbol's movie.
struct MysterySymbolMovieData {
    double BackgroundFadeTime = 0;  // seconds; 0: it is there from the start
    int BackgroundFadeDelay = 0;    // whole seconds
};

// With `transition`, a mystery symbol opening over the symbol that it hid; that never completes. Without, the win movie
// of `mystery`, played with the options of `revealed`.
class MysterySymbolMovie : public SymbolAnimation {
public:
    MysterySymbolMovie(int reel, int row, const MachineSymbol& revealed, const MachineSymbol& mystery, bool transition,
                       const MysterySymbolMovieData& data = {});

    // What stays on the reel after the transition.
    static std::shared_ptr<Container2d> getReelDisplay(const MachineSymbol& revealed, const MachineSymbol& mystery);

    void tick(double dt) override;
    std::shared_ptr<Display2d> getDisplay() const override { return _container; }

protected:
    void setUp() override;

private:
    const std::shared_ptr<Container2d> _container = create<Container2d>();
    std::shared_ptr<FrameMovie2d> _movie;
    std::shared_ptr<Quad2d> _revealed;  // only in a transition
    std::optional<GameTween> _fade;
};

}  // namespace machine::resultdisplay

using machine::resultdisplay::MysterySymbolMovie, machine::resultdisplay::MysterySymbolMovieData;
