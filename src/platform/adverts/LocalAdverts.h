#pragma once
#include <functional>

#include "platform/Loop.h"
#include "platform/adverts/AdvertKit.h"

namespace platform::window {
class NativeStage;
}

namespace platform::adverts {

// Stands in for the advertising kit where there is none. Each video and advert is a card that says so, for a few
// seconds.
class LocalAdverts : public AdvertKit {
public:
    // What goes wrong, by order of a test.
    enum class Trouble { NONE, NOTHING_TO_SHOW, SHOW_FAILS };

    explicit LocalAdverts(window::NativeStage& stage) : _stage(stage) {}

    void setTrouble(Trouble trouble);

    bool start(const std::string& applicationKey) override;

    bool hasVideo() const override { return _isStarted && _trouble != Trouble::NOTHING_TO_SHOW; }
    void showVideo(const std::string& placement) override;

    void loadAdvert() override;
    void showAdvert(const std::string& placement) override;

private:
    using Ended = std::function<void(bool isWhole)>;

    void tellLater(std::function<void()> notice);
    bool canShow(bool isReady) const { return isReady && !_isShowing && _trouble != Trouble::SHOW_FAILS; }
    void showCard(const std::string& note, Ended ended);

    window::NativeStage& _stage;
    Trouble _trouble = Trouble::NONE;
    bool _isStarted = false;
    bool _isAdvertReady = false;
    bool _isShowing = false;
    Timer _time;
};

}  // namespace platform::adverts
