#pragma once
#include "Vocabulary.h"

namespace client::app {

// The app controller, for those who only send the player from screen to screen.
class IAppMain {
public:
    virtual ~IAppMain() = default;
    virtual void gotoLobby() = 0;
    virtual void gotoMachineFromLobby(const std::shared_ptr<PlayableMachineThemeData>& themeData,
                                      bool pendingBonus) = 0;
};

}  // namespace client::app
