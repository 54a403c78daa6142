#pragma once
#include "machine/resultdisplay/SymbolMovie.h"

namespace machine::resultdisplay {

// Any ready movie as a cell's animation: the win of a locked wild, a stack.
class GenericSymbolMovie : public SymbolMovie {
public:
    GenericSymbolMovie(int reel, int row, std::shared_ptr<FrameMovie2d> movie)
        : SymbolMovie(reel, row, std::move(movie)) {
        skipFirstFrameOnEveryPass(*_movie);
    }
};

}  // namespace machine::resultdisplay

using machine::resultdisplay::GenericSymbolMovie;
