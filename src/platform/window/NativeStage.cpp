/*
 * Runs the program in an SDL window. A turn of run() passes the system's events on through pump(),
 * then has Loop make a frame, whose picture comes back through the context's present callback to
 * presentFrame(). Drawing and input share pictureArea(), so a touch lands on what is seen there.
 * Overlays are offered pointers and keys before signalPointer and signalKey. The GPU context is
 * held weakly and can be replaced by createContext(), so its users must keep it alive and take a
 * new one from the signal.
 */
#include "platform/window/NativeStage.h"

#include <GLES2/gl2.h>
#include <SDL2/SDL.h>

#include <cstring>

#include "base/Error.h"
#include "base/Gate.h"
#include "platform/Clock.h"
#include "platform/Heap.h"
#include "platform/Loop.h"
#include "platform/drawing/Bitmap.h"
#include "platform/files/Folders.h"
#include "platform/gpu/GlContext.h"

namespace platform::window {

namespace {

constexpr double HEADLESS_DPI = 160;
constexpr auto IDLE_TURN = 50ms;              // between looks at the system's events while there are no frames
constexpr auto SETTLING = 200ms;              // until a window whose edge is dragged counts as at rest
constexpr double WIDEST_SHAPE = 20.0 / 9;     // the scenery ends there
constexpr double SMALLEST_STAGE = 480;        // texts would be lost on a narrower one
constexpr double LARGEST_STAGE = 2560;        // the pictures are made for that
constexpr double LARGEST_IN_SOFTWARE = 1920;  // a GPU in software pays for every pixel

// A stage is never taller than 4:3; a taller window shows it as a strip.
int wideHeight(int width, int height) {
    // At 1080 x 1920 the stage gets a height of 810; at 1280 x 720 it keeps 720. Never below 1, as
    // pictureArea() divides by it.
    return std::max(1, std::min(height, width * 3 / 4));
}

void setIcon(SDL_Window* window) {
    const auto icon = drawing::Bitmap::decode(files::read(files::Folders::application() / "icon.png").value_or(""));
    if (!icon) return;
    // The surface borrows the icon's pixels, so the bitmap has to outlive it; SDL makes its own
    // copy for the window.
    SDL_Surface* const surface = SDL_CreateRGBSurfaceWithFormatFrom(icon->pixels(), icon->width(), icon->height(), 32,
                                                                    4 * icon->width(), SDL_PIXELFORMAT_ARGB8888);
    SDL_SetWindowIcon(window, surface);
    SDL_FreeSurface(surface);
}

bool isInSoftware(std::string_view driver) {
    return driver.starts_with("llvmpipe") || driver.starts_with("softpipe") ||
           driver.find("SwiftShader") != driver.npos;
}

// These names are compared as text in handle() and in the overlays, so a change here needs one
// there.
std::string keyName(SDL_Keycode key) {
    if (key == SDLK_AC_BACK || key == SDLK_ESCAPE) return "Back";
    if (key == SDLK_MENU || key == SDLK_F1) return "Menu";
    if (key == SDLK_AC_SEARCH) return "Search";
    return SDL_GetKeyName(key);
}

// A mouse, or a good touch screen, moves several times a frame: only where it has come to counts. Steps that take no
// time would make it infinitely fast.
bool isOvertaken(const SDL_Event& event) {
    // Peeks at the very next event and leaves it in the queue. Of two moves and a release, the
    // first move is dropped and the second kept, so the release still follows the last place.
    // Another finger's move does not overtake this one.
    SDL_Event next;
    const bool isMotion = event.type == SDL_MOUSEMOTION || event.type == SDL_FINGERMOTION;
    if (!isMotion || SDL_PeepEvents(&next, 1, SDL_PEEKEVENT, SDL_FIRSTEVENT, SDL_LASTEVENT) != 1) return false;
    return next.type == event.type &&
           (event.type == SDL_MOUSEMOTION || next.tfinger.fingerId == event.tfinger.fingerId);
}

}  // namespace

// _height is derived from _width, so _width must stay declared first in the class. Throws if there
// is no video or no window.
NativeStage::NativeStage(const Options& options)
    : _width(std::max(1, options.width)),
      _height(wideHeight(_width, options.height)),
      _constrained(options.constrained),
      _capturesOnly(options.capturesOnly),
      _startLink(options.link) {
    heap::keepFreedMemory();
    SDL_SetMainReady();
    // Touches and the mouse arrive apart, each once.
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
    SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) throw base::Error(std::string("No video: ") + SDL_GetError());
    _hasDisplay = std::strcmp(SDL_GetCurrentVideoDriver(), "offscreen") != 0;
    // SDL chooses the window's pixel format by these, so they must be set before it is created.
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    _window = SDL_CreateWindow(options.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, options.width,
                               options.height, SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    if (!_window) throw base::Error(std::string("No window: ") + SDL_GetError());
    if (_hasDisplay) {
        SDL_SetWindowMinimumSize(_window, options.width / 2, options.height / 2);  // still readable
        setIcon(_window);
        // The window may come out in another size than asked for. The fields are set directly,
        // since nobody can listen to signalResize yet.
        const WindowSize size = sizeInWindow();
        _width = size.width;
        _height = size.height;
    }
    if (options.dpi > 0) {
        _dpi = options.dpi;
    } else {
        float reported = 0;
        const bool known =
            _hasDisplay && SDL_GetDisplayDPI(SDL_GetWindowDisplayIndex(_window), &reported, nullptr, nullptr) == 0;
        _dpi = known && reported > 0 ? static_cast<double>(reported) : HEADLESS_DPI;
    }
}

NativeStage::~NativeStage() {
    // While the window still exists, and with false, so that no successor is asked for.
    if (const auto context = _context.lock()) context->dispose(false);
    if (_window) SDL_DestroyWindow(_window);
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

void NativeStage::resize(int width, int height) {
    // Sizes below 1 and repeats are ignored, so listeners hear of real changes alone. The window
    // itself stays as it is.
    if (width < 1 || height < 1 || (width == _width && height == _height)) return;
    _width = width;
    _height = height;
    signalResize.dispatch();
}

// Crops to a shape between 4:3 and 20:9, then scales to the allowed widths. A drawable of 3440 x
// 1440 is cut to 3200 x 1440 and becomes 2560 x 1152; one of 400 x 800 is cut to 400 x 300 and
// becomes 480 x 360.
WindowSize NativeStage::sizeInWindow() const {
    int windowWidth = 0;
    int windowHeight = 0;
    SDL_GL_GetDrawableSize(_window, &windowWidth, &windowHeight);
    const int height = wideHeight(std::max(1, windowWidth), windowHeight);
    const double width = std::clamp<double>(windowWidth, 1, height * WIDEST_SHAPE);
    const double drawn = std::clamp(width, SMALLEST_STAGE, _drawsInSoftware ? LARGEST_IN_SOFTWARE : LARGEST_STAGE);
    return {static_cast<int>(drawn), std::max(1, static_cast<int>(height * (drawn / width)))};
}

// Not under a finger, which would then lie on something else.
void NativeStage::followWindow() {
    if (!_windowResizedAt || !_pressed.empty() || Clock::now() - *_windowResizedAt < SETTLING) return;
    // Not cleared before this: while a press or further changes hold the resize back, a later
    // pump() tries again.
    _windowResizedAt.reset();
    const WindowSize size = sizeInWindow();
    base::Gate::enter([&] { resize(size.width, size.height); });
}

void NativeStage::leave() {
    if (_hasDisplay) SDL_MinimizeWindow(_window);
}

void NativeStage::requestContext(const std::string& profile) {
    // Answered after the caller has returned, as every platform does.
    const std::weak_ptr<NativeStage> self = base::weakFrom(this);
    // By the time this runs, the caller's string and the stage may be gone, so it takes a copy and
    // a weak pointer.
    Loop::post([self, profile] {
        if (const auto stage = self.lock()) stage->createContext(profile);
    });
}

void NativeStage::createContext(const std::string& profile) {
    if (const auto former = _context.lock()) former->dispose(false);
    void* const made = SDL_GL_CreateContext(_window);
    if (!made) {
        signalContextError.dispatch(std::string(SDL_GetError()));
        return;
    }
    _glContext = made;
    // The new context is current, as the swap interval needs. If the display's pace is refused,
    // swapping is set not to wait and run() keeps time by itself.
    _waitsForDisplay = _hasDisplay && SDL_GL_SetSwapInterval(1) == 0;
    if (!_waitsForDisplay) SDL_GL_SetSwapInterval(0);
    const std::weak_ptr<NativeStage> self = base::weakFrom(this);
    const auto context = std::make_shared<gpu::GlContext>(
        gpu::GlContext::Surface{.makeCurrent = [this, made] { SDL_GL_MakeCurrent(_window, made); },
                                .present = [this] { presentFrame(); },
                                .dispose =
                                    [self, made, profile](bool recreate) {
                                        SDL_GL_DeleteContext(made);
                                        const auto stage = self.lock();
                                        // A context disposed late, after another was made, must
                                        // not clear the newer one's pointer nor ask for a third.
                                        if (!stage || stage->_glContext != made) return;
                                        stage->_glContext = nullptr;
                                        if (recreate) stage->requestContext(profile);
                                    },
                                .profile = _constrained ? gpu::GlContext::CONSTRAINED : profile});
    // Nothing here keeps the context alive after the signal; a listener has to.
    _context = context;
    _drawsInSoftware = isInSoftware(context->driverInfo());
    if (_drawsInSoftware && _hasDisplay) _windowResizedAt = Clock::now();  // the stage may be too large for that
    context->setDrawsFrames(!_capturesOnly || _capture);
    // They belong to the former context; the next draw() paints them anew.
    _overlays.dropTextures();
    signalContextCreated.dispatch(context);
}

void NativeStage::captureNext(std::function<void(std::shared_ptr<drawing::Bitmap>)> taken) {
    // A request still waiting is replaced, and its callback is not called.
    _capture = std::move(taken);
    if (const auto context = _context.lock()) context->setDrawsFrames(!_capturesOnly || _capture);
}

void NativeStage::loseContext() {
    if (const auto context = _context.lock()) context->lose();
}

// A stage of 1280 x 720 in a window of 1280 x 960 pixels gets the scale min(1, 1.33) = 1 and
// stands at y = 120, between two bars.
base::geom::Rectangle NativeStage::pictureArea() const {
    int windowWidth = _width;
    int windowHeight = _height;
    if (_hasDisplay) SDL_GL_GetDrawableSize(_window, &windowWidth, &windowHeight);
    const double scale = std::min(double(windowWidth) / _width, double(windowHeight) / _height);
    const double width = _width * scale;
    const double height = _height * scale;
    return {std::floor((windowWidth - width) / 2), std::floor((windowHeight - height) / 2), width, height};
}

// Goes from window points to pixels, then relative to the picture, then to the stage. If that
// window of 1280 x 960 pixels measures 640 x 480 points, (320, 240) is pixel (640, 480) and stage
// point (640, 360). Places on the bars come out beyond the stage's edges.
base::geom::Point NativeStage::toStage(double windowX, double windowY) const {
    int windowWidth = 1;
    int windowHeight = 1;
    int drawableWidth = 1;
    int drawableHeight = 1;
    SDL_GetWindowSize(_window, &windowWidth, &windowHeight);
    SDL_GL_GetDrawableSize(_window, &drawableWidth, &drawableHeight);
    const base::geom::Rectangle area = pictureArea();
    return {(windowX * drawableWidth / std::max(1, windowWidth) - area.x) * _width / area.width,
            (windowY * drawableHeight / std::max(1, windowHeight) - area.y) * _height / area.height};
}

base::geom::Point NativeStage::toWindow(const base::geom::Point& place) const {
    // toStage() is linear on each axis, so its values at 0 and 1 are enough to invert it. In the
    // same example corner is (0, -120) and step (2, 2), which takes (640, 360) back to (320, 240).
    const base::geom::Point corner = toStage(0, 0);
    const base::geom::Point step = toStage(1, 1) - corner;
    return {(place.x - corner.x) / step.x, (place.y - corner.y) / step.y};
}

void NativeStage::presentFrame() {
    const auto context = _context.lock();
    if (!context) return;
    _hasPresented = true;
    int windowWidth = _width;
    int windowHeight = _height;
    SDL_GL_GetDrawableSize(_window, &windowWidth, &windowHeight);
    const base::geom::Rectangle area = pictureArea();
    const double scale = area.width / _width;
    const auto drawFrame = [&](const base::geom::Rectangle& picture, double zoom, int width, int height) {
        glViewport(0, 0, width, height);
        // A scissor still set would also confine the clear, and leave old pixels on the bars.
        glDisable(GL_SCISSOR_TEST);
        glClearColor(0, 0, 0, 1);
        glClear(GL_COLOR_BUFFER_BIT);
        context->drawFrame({picture.x + _surfacePosition.x * zoom, picture.y + _surfacePosition.y * zoom,
                            context->width() * zoom, context->height() * zoom},
                           width, height);
        _overlays.draw(*context, picture, zoom, width, height);
    };

    std::shared_ptr<drawing::Bitmap> captured;
    if (_capture) {
        // Into a texture of the stage's size, whatever size the window has.
        const auto target = context->createTexture(_width, _height, gpu::TextureFormat::BGRA, true);
        context->setRenderTarget(target.get());
        drawFrame({0, 0, double(_width), double(_height)}, 1, _width, _height);
        captured = std::make_shared<drawing::Bitmap>(_width, _height);
        glReadPixels(0, 0, _width, _height, GL_RGBA, GL_UNSIGNED_BYTE, captured->pixels());
        // From RGBA bytes with the last row first.
        for (int y = 0; y < _height / 2; ++y) {
            std::swap_ranges(captured->row(y), captured->row(y) + _width, captured->row(_height - 1 - y));
        }
        for (int i = 0; i < _width * _height; ++i) {
            std::uint32_t& p = captured->pixels()[i];
            // Read as a little-endian number, red 10, green 20 and blue 30 in hex are 0xFF302010
            // and become 0xFF102030. Alpha is forced to opaque.
            p = 0xFF000000u | ((p & 0xFF) << 16) | (p & 0xFF00) | ((p >> 16) & 0xFF);
        }
        context->setDrawsFrames(!_capturesOnly);
    }
    glBindFramebuffer(GL_FRAMEBUFFER, 0);
    if (_hasDisplay || !_capturesOnly || scale != 1) drawFrame(area, scale, windowWidth, windowHeight);
    SDL_GL_SwapWindow(_window);
    // _capture is emptied before the call, so the callback can itself ask for the next frame.
    if (captured) std::exchange(_capture, nullptr)(std::move(captured));
}

void NativeStage::pump() {
    // An event heard now may have happened at any moment since the last pump() ended, so this is
    // the most it can be late.
    _lateness = Clock::now() - _pumpedAt;
    SDL_Event event;
    while (SDL_PollEvent(&event)) {
        if (!isOvertaken(event)) base::Gate::enter([&] { handle(event); });
    }
    findMissedPress();
    followWindow();
    _pumpedAt = Clock::now();
}

// SDL is not told of a release over another window, and takes the next press here for the old one. That press counts
// when it ends here: one by which the window manager moves the window does not.
void NativeStage::findMissedPress() {
    int x = 0;
    int y = 0;
    const bool isDownForSdl = (SDL_GetMouseState(&x, &y) & SDL_BUTTON_LMASK) != 0;
    if (!isDownForSdl || _pressed.contains(1)) {
        _hasMissedRelease = false;
    } else if ((SDL_GetGlobalMouseState(nullptr, nullptr) & SDL_BUTTON_LMASK) == 0) {
        // The system knows that the button is up, so SDL's press is stale, and a place noted
        // before belongs to it.
        _hasMissedRelease = true;
        _missedPress.reset();
    } else if (!_missedPress) {
        // The first look at the new press is kept; later ones would follow the mouse away from
        // where it began.
        _missedPress = toStage(x, y);
    }
}

void NativeStage::run() {
    while (!_hasEnded) {
        const Milliseconds start = Clock::now();
        pump();
        if (_hasEnded) return;  // what would come now comes too late to be saved
        if (_frameRate <= 0) {
            Loop::runUntil(start + IDLE_TURN);
            continue;
        }
        // presentFrame() sets it. At 60 frames a second the period below is 16.7 ms after a shown
        // picture, else 4.2 ms.
        _hasPresented = false;
        Loop::frame();
        // A picture that still lacks something is tried again soon.
        const Milliseconds period = (_hasPresented ? 1s : 250ms) / _frameRate;
        // The display may keep its own time, or say that it does: a little early it sets the pace if it can.
        const Milliseconds next = start + (_waitsForDisplay ? 0.9 * period : period);
        // Work due soon gets at least half a period, 8.3 ms at 60 frames, even after a frame that
        // has overrun its time; otherwise slow frames would starve it. The 0 ms loses against next
        // in max().
        const Milliseconds restOfWork = Loop::nextDue() < period / 2 ? Clock::now() + period / 2 : 0ms;
        Loop::runUntil(std::max(next, restOfWork));
    }
}

// Brings _pressed up to date before telling anybody. A release or cancel for a pointer not in it
// is dropped, so a press ends once; a move without a press, as of a hovering mouse, is passed on
// but not recorded.
void NativeStage::sendPointer(const PointerEvent& event) {
    if (event.kind == PointerEvent::DOWN) {
        _pressed[event.id] = event.position;
    } else if (event.kind == PointerEvent::MOVE) {
        if (const auto at = _pressed.find(event.id); at != _pressed.end()) at->second = event.position;
    } else if (_pressed.erase(event.id) == 0) {
        return;  // it has ended already
    }
    signalEveryPointer.dispatch(event);
    if (!_overlays.pointer(event)) signalPointer.dispatch(event);
}

void NativeStage::sendKey(const KeyEvent& event) {
    if (!_overlays.key(event)) signalKey.dispatch(event);
}

void NativeStage::sendActive(bool active) {
    if (active == _active) return;
    _active = active;
    if (active) {
        signalActivate.dispatch();
        return;
    }
    _isImmersive = false;
    // Before the signal, so that presses have ended when listeners save their state.
    endPresses();
    signalDeactivate.dispatch();
}

// The releases will go to another program.
void NativeStage::endPresses() {
    // Over a copy, since sendPointer() erases from _pressed.
    for (const auto& [id, position] : std::map(_pressed)) sendPointer({PointerEvent::CANCEL, position, id});
}

void NativeStage::handle(const SDL_Event& event) {
    const auto finger = [&](PointerEvent::Kind kind) {
        int windowWidth = 1;
        int windowHeight = 1;
        SDL_GetWindowSize(_window, &windowWidth, &windowHeight);
        // Fits a long id into an int and keeps clear of the mouse's 1: finger 0 becomes 2.
        const auto id = static_cast<int>(event.tfinger.fingerId % 1'000'000) + 2;
        // SDL gives finger places as fractions of the window, while toStage() expects points.
        sendPointer({kind, toStage(double(event.tfinger.x) * windowWidth, double(event.tfinger.y) * windowHeight), id,
                     _lateness});
    };
    const auto place = [&] { return toStage(event.button.x, event.button.y); };
    const auto key = [&](bool down) {
        const SDL_Keymod held = SDL_GetModState();
        const std::string name = keyName(event.key.keysym.sym);
        // Held a little too long, the back key would close one thing after the other, and then leave the game.
        if (event.key.repeat && (name == "Back" || name == "Menu")) return;
        sendKey({name, down, (held & KMOD_CTRL) != 0, (held & KMOD_SHIFT) != 0});
    };
    switch (event.type) {
        case SDL_QUIT:
            signalQuit.dispatch();
            break;
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button != SDL_BUTTON_LEFT) break;
            SDL_CaptureMouse(SDL_TRUE);  // a release outside the window still ends the touch
            sendPointer({PointerEvent::DOWN, place(), 1, _lateness});
            break;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button != SDL_BUTTON_LEFT) break;
            SDL_CaptureMouse(SDL_FALSE);
            // No DOWN was sent for that press, and an UP alone would be dropped, so a DOWN at the
            // noted place goes first.
            if (std::exchange(_hasMissedRelease, false)) {
                sendPointer({PointerEvent::DOWN, _missedPress.value_or(place()), 1, _lateness});
            }
            sendPointer({PointerEvent::UP, place(), 1, _lateness});
            break;
        case SDL_MOUSEMOTION:
            sendPointer({PointerEvent::MOVE, toStage(event.motion.x, event.motion.y), 1});
            break;
        case SDL_MOUSEWHEEL:  // scrolls what the arrow keys scroll
            if (event.wheel.y == 0) break;
            for (const bool down : {true, false}) sendKey({event.wheel.y > 0 ? "Up" : "Down", down, false, false});
            break;
        case SDL_FINGERDOWN:
            finger(PointerEvent::DOWN);
            break;
        case SDL_FINGERMOTION:
            finger(PointerEvent::MOVE);
            break;
        case SDL_FINGERUP:
            finger(PointerEvent::UP);
            break;
        case SDL_KEYDOWN:
            key(true);
            break;
        case SDL_KEYUP:
            key(false);
            break;
        case SDL_TEXTINPUT:
            sendText(event.text.text);
            break;
        case SDL_APP_DIDENTERBACKGROUND:
            sendActive(false);
            break;
        case SDL_APP_DIDENTERFOREGROUND:
            sendActive(true);
            break;
        case SDL_WINDOWEVENT:
            // Further changes move this time on, so the 200 ms of rest start anew.
            if (event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) _windowResizedAt = Clock::now();
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) endPresses();
            if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) sendActive(false);
            if (event.window.event == SDL_WINDOWEVENT_RESTORED) sendActive(true);
            if (event.window.event == SDL_WINDOWEVENT_MAXIMIZED) sendActive(true);  // if it was so before
            break;
        default:
            break;
    }
}

}  // namespace platform::window
