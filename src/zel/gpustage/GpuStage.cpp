/*
 * Keeps a GPU context alive and draws frames with it. A failed request moves on to the next
 * profile; a granted context goes through contextCreateH(), which hands it to the render process
 * and the textures before it tells the listeners. render() gives the textures their time, walks
 * the tree into batches, and then clears, draws and presents. _released marks the time from the
 * loss of a context to the next one that is accepted. Pointer events go their own way, straight to
 * the touch input.
 */
#include "zel/gpustage/GpuStage.h"

#include "Log.h"
#include "base/Error.h"
#include "platform/Clock.h"
#include "platform/gpu/GpuContext.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/Renderer.h"
#include "zel/gpustage/RootChange.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace zel::gpustage {

namespace {

constexpr int NO_CONTEXT_ERROR = 61325;
constexpr auto TEXTURE_BUDGET = 10ms;  // a frame
constexpr auto ACTIVATE_REQUEST = 4s;  // after the return from the background

}  // namespace

GpuStage::GpuStage(std::shared_ptr<platform::window::NativeStage> stage,
                   std::shared_ptr<texture::TextureManager> textureManager, int width, int height, bool allowMultitouch)
    : _stage(std::move(stage)),
      _textureManager(std::move(textureManager)),
      _root(base::create<s2d::Container2d>()),
      _input(*this, allowMultitouch),
      _width(width),
      _height(height) {}

void GpuStage::setUp() {
    _root->setTouch(true, false);
    RootChange change;
    _root->setRoot(_root.get(), change);
    change.tell();
    _stage->signalEveryPointer.add(this, [this](const platform::window::PointerEvent& event) { _input.note(event); });
    _stage->signalPointer.add(this, [this](const platform::window::PointerEvent& event) { _input.handle(event); });
}

GpuStage::~GpuStage() = default;

void GpuStage::initialise() {
    Log::debug(this, "requestContext");
    _stage->signalContextCreated.add(this, &GpuStage::contextCreateH);
    _stage->signalContextError.add(this, &GpuStage::contextErrorH);
    _stage->signalResize.add(this, &GpuStage::stageResizeH);
    requestContext();
}

void GpuStage::requestContext() {
    // In order of preference, as tryNextProfile() takes from the front. With three entries, the
    // third failure in a row finds the list empty and throws.
    _profiles = {"baselineExtended", "baseline", "baselineConstrained"};
    tryNextProfile();
}

void GpuStage::tryNextProfile() {
    const std::string profile = _profiles.front();
    _profiles.erase(_profiles.begin());
    Log::debug(this, "Trying gpustage profile: " + profile);
    _stage->requestContext(profile);
}

void GpuStage::contextErrorH(const std::string& reason) {
    Log::debug(this, "Failed profile event " + std::to_string(_profiles.size()) + " profiles remaining...", reason);
    _context.reset();
    if (_profiles.empty()) throw base::Error("Gpustage failure", NO_CONTEXT_ERROR);
    _profileTimer.once(1ms, [this] { tryNextProfile(); });
}

void GpuStage::contextCreateH(std::shared_ptr<platform::gpu::GpuContext> context) {
    const bool portrait = _stage->width() < _stage->height();
    Log::debug(this, "contextCreateH", "deactivated", _deactivated, "portrait", portrait, "profile",
               context->profile());
    // Noted even when the context is turned away for another reason, so that stageResizeH() asks
    // again once the stage is at least as wide as it is high.
    _awaitsLandscape = portrait;
    // A context turned away here is not kept. After a deactivation the timer in activate() asks
    // again; with restoring off, setRestoreEnabled(true) does.
    if (_deactivated || !_restoreEnabled || portrait) return;
    // The context that arrives may be the one already held, which must then stay undisposed.
    if (_context && _context != context) _context->dispose(false);
    _context = std::move(context);
    if (!_process) _process = std::make_unique<RenderProcess>(_width, _height, std::make_unique<Renderer>(*_stage));
    _process->setupContext(_context);
    _textureManager->setContext(_context);
    // Zero until the first resize(), and applySize() divides by it.
    if (_dpiScale > 0) applySize();
    if (!_initialised) {
        _initialised = true;
        signalReady.dispatch(*this);
    } else {
        _textureManager->resetContext();
        _released = false;
        signalContextRestored.dispatch();
    }
    signalContextCreated.dispatch();
}

void GpuStage::stageResizeH() {
    // The sizes are compared first, so a resize that is still portrait leaves the flag set. The
    // exchange lets one refused context cause one request.
    if (_stage->width() >= _stage->height() && std::exchange(_awaitsLandscape, false)) requestContext();
}

void GpuStage::checkContext() {
    if (!_context || _context->driverInfo() != "Disposed") return;
    Log::debug(this, "checkContext release");
    resetContext();
}

void GpuStage::resetContext() {
    if (!_context) return;
    _released = true;
    // _context is already null while dispose() runs, so whatever that calls back finds no context
    // here.
    std::exchange(_context, nullptr)->dispose(true);
}

void GpuStage::setRestoreEnabled(bool restoreEnabled) {
    if (restoreEnabled == _restoreEnabled) return;
    _restoreEnabled = restoreEnabled;
    if (restoreEnabled && !_context) requestContext();
}

void GpuStage::activate() {
    Log::debug(this, "activate", "released", _released, "deactivated", _deactivated, "initialised", _initialised);
    _deactivated = false;
    checkContext();
    // Checked when the time is up: a context that has come by then makes the request needless.
    _activateTimer.once(ACTIVATE_REQUEST, [this] {
        if (!_context) requestContext();
    });
}

void GpuStage::deactivate() {
    _deactivated = true;
}

bool GpuStage::render() {
    checkContext();
    // Cleared before the early exits, so that it is true only when pages were the reason.
    _awaitsPages = false;
    if (!_restoreEnabled || !_context || !_process) return false;
    if (!_textureManager->preRender(platform::Clock::now() + TEXTURE_BUDGET, false)) return false;
    _process->startRender();
    _root->render(*_process);
    _awaitsPages = _process->awaitsPages();
    // Leaves before clear() and present(), so the picture shown last is not replaced by an
    // incomplete one.
    if (_awaitsPages) return false;
    _context->clear(0, 0, 0, 1);
    _process->finishRender();
    _context->present();
    signalNextPostRender.dispatch(*this);
    signalNextPostRender.removeAll();
    return true;
}

void GpuStage::quickRender() {
    if (!_context) return;
    _context->clear(0, 0, 0, 1);
    _context->present();
}

void GpuStage::resize(int width, int height, double dpiScale) {
    checkContext();
    _width = width;
    _height = height;
    _dpiScale = dpiScale;
    // A size that comes while there is no context holds for the next one.
    if (_context && !_released) applySize();
}

void GpuStage::applySize() {
    // Touch bounds are in scaled units, the back buffer in pixels: 1920 by 1080 at a scale of 2
    // gives bounds of 960 by 540.
    _root->setTounchBounds(base::geom::Rectangle{0, 0, _width / _dpiScale, _height / _dpiScale});
    // Recorded vertices already contain the pixel-to-clip transform of the former size, so
    // recordings have to be made again.
    _root->invalidateFlattenChildren();
    _process->resize(_width, _height);
    _context->configureBackBuffer(_width, _height);
}

void GpuStage::setScale(double scale) {
    _root->setScale(scale, scale);
}

void GpuStage::setOffset(int x, int y) {
    _stage->setSurfacePosition(x, y);
    _input.setOffset(x, y);
}

void GpuStage::sendSwipeSignal(CoreDisplay& display, const touch::SwipeEvent& event) {
    signalTouch.dispatch(event, display);
    if (!_input.isCancelled()) display.signalTouch.dispatch(event);
}

// Mouse and touch names lead to the same kinds; an unknown type matches no entry and nothing is
// sent.
void GpuStage::debugTouch(double x, double y, std::string_view type, int touchId) {
    using platform::window::PointerEvent;
    constexpr std::pair<std::string_view, PointerEvent::Kind> KINDS[] = {
        {"mouseDown", PointerEvent::DOWN},  {"mouseMove", PointerEvent::MOVE}, {"mouseUp", PointerEvent::UP},
        {"touchBegin", PointerEvent::DOWN}, {"touchMove", PointerEvent::MOVE}, {"touchEnd", PointerEvent::UP}};
    for (const auto& [name, kind] : KINDS) {
        if (name == type) _input.handle({kind, {x, y}, touchId});
    }
}

std::vector<std::shared_ptr<CoreDisplay>> GpuStage::findById(const std::string& id) const {
    std::vector<std::shared_ptr<CoreDisplay>> found;
    _root->findById(id, found);
    return found;
}

base::Value GpuStage::getDebugInfo() const {
    return base::Value::object(
        {{"renderProcess", _process ? _process->getDebugInfo() : base::Value()}, {"deactivated", _deactivated}});
}

}  // namespace zel::gpustage
