#pragma once
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "base/Object.h"
#include "base/Signal.h"
#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"
#include "platform/window/Desktop.h"
#include "platform/window/Orientation.h"
#include "platform/window/Overlays.h"
#include "platform/window/PointerEvent.h"

struct SDL_Window;
union SDL_Event;

namespace platform::gpu {
class GlContext;
class GpuContext;
}  // namespace platform::gpu
namespace platform::drawing {
class Bitmap;
}  // namespace platform::drawing

namespace platform::window {

// The window, and the stage that the game sees in it. The stage is always wide and follows the window's size, once that
// rests; the window shows it as large as it fits, neither stretched nor cut off. Above the GPU's picture lie native
// display objects, from back to front.
class NativeStage : public base::Object {
public:
    struct Options {
        std::string title;
        int width = 1280;
        int height = 720;
        double dpi = 0;             // 0: as the display reports it
        bool constrained = false;   // draws as on the plainest phone, whatever the GPU can do
        bool capturesOnly = false;  // fills no pixels but those of captured frames: nobody looks
        std::string link;           // that the program was opened with
    };

    explicit NativeStage(const Options& options);
    ~NativeStage() override;

    base::Signal<> signalResize;
    base::Signal<> signalActivate;    // back from the background
    base::Signal<> signalDeactivate;  // into it: what must not be lost is written now
    base::Signal<> signalQuit;
    // The running program was opened again: the reason, and what came with it.
    base::Signal<const std::string&, const std::vector<std::string>&> signalInvoke;
    base::Signal<const PointerEvent&> signalPointer;       // only where no native object takes it
    base::Signal<const PointerEvent&> signalEveryPointer;  // all of them, before anybody takes them
    base::Signal<const KeyEvent&> signalKey;
    base::Signal<std::shared_ptr<gpu::GpuContext>> signalContextCreated;
    base::Signal<const std::string&> signalContextError;

    int width() const { return _width; }
    int height() const { return _height; }
    double dpi() const { return _dpi; }
    bool hasDisplay() const { return _hasDisplay; }

    const std::string& startLink() const { return _startLink; }

    // A window neither turns nor has the system's bars over it: it only remembers.
    Orientation deviceOrientation() const { return _deviceOrientation; }
    Orientation orientation() const { return _orientation; }
    void setOrientation(Orientation orientation) { _orientation = orientation; }
    bool isImmersive() const { return _isImmersive; }
    void setImmersive() { _isImmersive = true; }  // hides the bars until the program is left

    void leave();  // into the background

    void resize(int width, int height);                                // as a device does that turns, folds or opens
    base::geom::Point toWindow(const base::geom::Point& place) const;  // from the stage

    // Asks for a GPU context. It arrives by signalContextCreated, or the reason why there is none by
    // signalContextError.
    void requestContext(const std::string& profile);
    void setSurfacePosition(double x, double y) { _surfacePosition = {x, y}; }

    Overlays& overlays() { return _overlays; }

    // Takes what the system has sent since the last call. Every event enters the game through the gate.
    void pump();

    // Runs the application until exit(): its frames, and between them what is due.
    void run();
    void exit() { _hasEnded = true; }
    void setFrameRate(double frames) { _frameRate = frames; }  // a second; 0: none, while nobody looks

    // The next frame that is shown, as the player sees it, in stage pixels.
    void captureNext(std::function<void(std::shared_ptr<drawing::Bitmap>)> taken);

    // For tests: as if the player or the system had done it.
    void sendPointer(const PointerEvent& event);
    void sendKey(const KeyEvent& event);
    void sendText(const std::string& typed) { _overlays.text(typed); }
    void sendActive(bool active);
    void turnDevice(Orientation orientation) { _deviceOrientation = orientation; }
    void loseContext();

private:
    void handle(const SDL_Event& event);
    void endPresses();
    void findMissedPress();
    void followWindow();
    WindowSize sizeInWindow() const;
    base::geom::Rectangle pictureArea() const;  // where the stage stands in the window, in its pixels
    base::geom::Point toStage(double windowX, double windowY) const;
    void createContext(const std::string& profile);
    void presentFrame();

    SDL_Window* _window = nullptr;
    void* _glContext = nullptr;
    std::weak_ptr<gpu::GlContext> _context;
    int _width;
    int _height;
    double _dpi;
    bool _hasDisplay;
    bool _constrained;
    bool _capturesOnly;
    std::string _startLink;
    Orientation _deviceOrientation = Orientation::NATURAL;
    Orientation _orientation = Orientation::NATURAL;
    bool _isImmersive = false;
    bool _active = true;
    bool _hasEnded = false;
    bool _waitsForDisplay = false;  // a frame that is shown ends with the display's own
    bool _drawsInSoftware = false;
    double _frameRate = 60;
    bool _hasPresented = false;  // in this frame
    base::geom::Point _surfacePosition;
    std::map<int, base::geom::Point> _pressed;  // pointers that are down, where they were last
    Milliseconds _pumpedAt = 0ms;
    Milliseconds _lateness = 0ms;                   // of what is heard now, at the most
    bool _hasMissedRelease = false;                 // of the mouse
    std::optional<base::geom::Point> _missedPress;  // that came after it
    std::optional<Milliseconds> _windowResizedAt;   // if the stage has yet to follow
    Overlays _overlays;
    std::function<void(std::shared_ptr<drawing::Bitmap>)> _capture;
};

}  // namespace platform::window
