#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "base/Value.h"
#include "platform/Loop.h"
#include "zel/gpustage/touch/SwipeEvent.h"
#include "zel/gpustage/touch/TouchInput.h"
#include "zel/signals/Signal.h"

namespace platform::gpu {
class GpuContext;
}
namespace platform::window {
class NativeStage;
}

namespace zel::gpustage {

namespace s2d {
class Container2d;
}
namespace texture {
class TextureManager;
}
class RenderProcess;

// The engine on the platform's GPU surface: it gets a context and notices when one is lost, draws the one display tree
// once a frame, and brings touches to its nodes. The shell makes it, and calls render() every frame.
class GpuStage : public base::Object {
public:
    // Back-buffer size in pixels.
    GpuStage(std::shared_ptr<platform::window::NativeStage> stage,
             std::shared_ptr<texture::TextureManager> textureManager, int width, int height, bool allowMultitouch);
    ~GpuStage() override;

    signals::Signal<GpuStage&> signalReady;                               // the first context
    signals::Signal<> signalContextRestored;                              // every later one
    signals::Signal<> signalContextCreated;                               // after either
    signals::Signal<GpuStage&> signalNextPostRender;                      // once, after the next frame that is shown
    signals::Signal<const touch::SwipeEvent&, CoreDisplay&> signalTouch;  // everything that any node gets
    signals::Signal<> signalInteraction;

    void initialise();
    // False when nothing was shown: there is no context, or texture work is left.
    bool render();
    bool awaitsPages() const { return _awaitsPages; }  // why nothing was shown: what is in the picture is being read
    void quickRender();                                // black, while the scene can't be drawn

    void resize(int width, int height, double dpiScale);
    void setScale(double scale);
    void setOffset(int x, int y);
    void activate();
    void deactivate();
    void setRestoreEnabled(bool restoreEnabled);
    void resetContext();

    bool isReleased() const { return _released; }
    s2d::Container2d& getRootContainer() const { return *_root; }
    RenderProcess* getRenderProcess() const { return _process.get(); }
    platform::window::NativeStage& getNativeStage() const { return *_stage; }
    std::vector<std::shared_ptr<CoreDisplay>> findById(const std::string& id) const;
    touch::TouchInput& input() { return _input; }
    base::Value getDebugInfo() const;

    int getTouchCount() const { return _input.getTouchCount(); }
    void cancelTouch(bool all) { _input.cancelTouch(all); }
    void ignoreInputFor(platform::Seconds time) { _input.ignoreInputFor(time); }
    void ignoreSecondClick() { _input.ignoreSecondClick(); }
    void resetTouchData() { _input.resetTouchData(); }
    void setInputEnabled(bool enabled) { _input.setInputEnabled(enabled); }
    // The one way by which touches leave the stage: to who hears them all, then to the node, unless one of those
    // cancels.
    void sendSwipeSignal(CoreDisplay& display, const touch::SwipeEvent& event);
    // As if the platform had sent it, at a position of the native stage: "mouseDown", "touchEnd" and their like.
    void debugTouch(double x, double y, std::string_view type, int touchId);

protected:
    void setUp() override;

private:
    void requestContext();
    void tryNextProfile();
    void contextErrorH(const std::string& reason);
    void contextCreateH(std::shared_ptr<platform::gpu::GpuContext> context);
    void stageResizeH();
    void checkContext();
    void applySize();

    std::shared_ptr<platform::window::NativeStage> _stage;
    std::shared_ptr<texture::TextureManager> _textureManager;
    std::shared_ptr<s2d::Container2d> _root;
    std::unique_ptr<RenderProcess> _process;
    std::shared_ptr<platform::gpu::GpuContext> _context;
    touch::TouchInput _input;
    int _width;
    int _height;
    double _dpiScale = 0;  // 0: never resized
    bool _initialised = false;
    bool _released = false;
    bool _deactivated = false;
    bool _restoreEnabled = true;
    bool _awaitsPages = false;
    bool _awaitsLandscape = false;       // a context came in portrait, and was not taken
    std::vector<std::string> _profiles;  // those not tried yet
    platform::Timer _profileTimer;
    platform::Timer _activateTimer;
};

}  // namespace zel::gpustage
