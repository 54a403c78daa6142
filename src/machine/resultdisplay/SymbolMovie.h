#pragma once
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::resultdisplay {

// A symbol's win movie, played with the symbol's options. One that loops never completes.
class SymbolMovie : public SymbolAnimation {
public:
    SymbolMovie(int reel, int row, const MachineSymbol& symbol);

    // The movie of `pictures`, running as `options` say; with `mayStartLate`, from its second frame if they wish.
    static std::shared_ptr<FrameMovie2d> createMovie(const MachineSymbol& pictures, const MachineSymbol& options,
                                                     bool mayStartLate = true);

    void tick(double dt) override { _movie->tick(dt); }
    std::shared_ptr<Display2d> getDisplay() const override { return _movie; }
    double getDuration() const override { return _movie->getDuration(); }

protected:
    SymbolMovie(int reel, int row, std::shared_ptr<FrameMovie2d> movie);

    void setUp() override;
    static void skipFirstFrameOnEveryPass(FrameMovie2d& movie);

    const std::shared_ptr<FrameMovie2d> _movie;
};

}  // namespace machine::resultdisplay

using machine::resultdisplay::SymbolMovie;
