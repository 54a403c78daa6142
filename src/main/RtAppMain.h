#pragma once
#include "main/AppMain.h"

namespace client {

// How the player logs in, which pictures are loaded when, and what happens while the program is away.
class RtAppMain : public AppMain {
public:
    void activate();
    void deactivate();

    double deactivateTime() const { return _deactivateTime; }  // on the program's clock; 0: never

private:
    double _deactivateTime = 0;
};

}  // namespace client
