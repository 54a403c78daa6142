#pragma once
#include <string>

#include "base/Object.h"
#include "base/Signal.h"

namespace platform::adverts {

// The advertising kit on this device: videos that earn a reward, and adverts between two games. As it stands here it is
// a device without any. Whatever becomes of a call is told after it has returned.
class AdvertKit : public base::Object {
public:
    virtual bool start(const std::string& /*applicationKey*/) { return false; }  // false: it can't, and tells nothing

    virtual bool hasVideo() const { return false; }
    virtual void showVideo(const std::string& /*placement*/) {}

    virtual void loadAdvert() {}
    virtual void showAdvert(const std::string& /*placement*/) {}

    base::Signal<> signalVideoAvailability;  // it may have changed
    base::Signal<> signalVideoStarted;
    base::Signal<> signalVideoRewarded;  // before the end
    base::Signal<> signalVideoClosed;
    base::Signal<const std::string&> signalVideoFailed;  // it was not shown, and why; also below

    base::Signal<> signalAdvertReady;
    base::Signal<const std::string&> signalAdvertLoadFailed;
    base::Signal<> signalAdvertClicked;  // before the end
    base::Signal<> signalAdvertClosed;
    base::Signal<const std::string&> signalAdvertFailed;
};

}  // namespace platform::adverts
