#pragma once
#include <map>
#include <string>
#include <vector>

#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/s2d/FrameCallbacks.h"

namespace zel::gpustage::texture::allocator::atlas::animation {
class AtlasAnimation;
}

namespace zel::gpustage::s2d {

class AtlasGroup2d;

// Plays a layered animation of an atlas, from frame 0 on; its owner ticks it. Frame callbacks run before their frame
// shows, and may jump, stop or end the animation.
class AtlasAnimation2d : public Container2d, public FrameCallbacks {
public:
    using Record = std::shared_ptr<const texture::allocator::atlas::animation::AtlasAnimation>;

    explicit AtlasAnimation2d(Record animation, bool loop = true);
    ~AtlasAnimation2d() override;

    void tick(double dt);  // seconds; nested animations run even while this one is stopped
    void nextFrame();
    void play();
    void stop() { _playing = false; }
    void gotoAndPlay(int frame);  // shows nothing new until the next step, or the end of the callback that calls it
    void gotoAndStop(int frame);  // shows the frame at once
    int getFrameCount() const;
    int getLabelFrameId(const std::string& label) const;  // -1 if there is none

    template <class T, class F, class... Args>
    void setLabelCallback(const std::string& label, T* owner, F callback, Args... args) {
        setFrameCallback(getLabelFrameId(label), owner, std::move(callback), std::move(args)...);
    }

    // Hands the container of the layers of that name to `handler` on every frame on which they show.
    template <class T, class F>
    void registerUpdateHandler(const std::string& customId, T* owner, F handler) {
        auto& update = _updateHandlers[customId].signal = std::make_shared<signals::Signal<Container2d&>>();
        update->add(owner, std::move(handler));
    }

protected:
    void setUp() override;

private:
    struct UpdateHandler {
        std::shared_ptr<signals::Signal<Container2d&>> signal;
        bool isRunning = false;
    };

    void showFrame();
    void callUpdateHandler(const std::string& customId, Container2d& container);

    Record _animation;
    bool _loop;
    bool _playing = true;
    double _frameTime;
    double _clock = 0;  // since the last step
    int _frame = -1;
    unsigned _shownCount = 0;
    std::vector<std::shared_ptr<AtlasGroup2d>> _groups;  // one a layer; of hidden ones, only plain textures stay
    std::map<std::string, UpdateHandler> _updateHandlers;
};

}  // namespace zel::gpustage::s2d
