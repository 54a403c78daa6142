#pragma once
#include "Vocabulary.h"
#include "platform/Loop.h"
#include "platform/files/Files.h"
#include "platform/window/NativeStage.h"

namespace debug {

// For a program whose window nobody sees: a player who taps his way to a machine and spins until he wins. He takes a
// picture of each step, and then leaves.
class Tour {
public:
    Tour(platform::window::NativeStage& stage, platform::files::Path folder);

private:
    void look();
    void shoot(const std::string& name, std::function<void()> next);
    void tap(Point place);
    void leave(const std::string& picture);

    platform::window::NativeStage& _stage;
    const platform::files::Path _folder;
    platform::Timer _timer;
    platform::Timer _finger;            // until it is lifted
    Point _aim;                         // what he is about to tap stands here, and must have come to rest
    std::optional<double> _leastCoins;  // since he last spun
    bool _hasSpun = false;
    int _looks = 0;
    int _idleLooks = 0;
    int _pictures = 0;
    std::string _lastPicture;
};

}  // namespace debug
