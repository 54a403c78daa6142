// The frames of the game: its fixed steps, the pictures, and what the player sees when there is none.

#include "MainBase.h"
#include "base/Reentry.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/ui/LoadingDialogA.h"
#include "main/ui/LongLoadIndicator.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/window/NativeStage.h"
#include "zel/data/Cookie.h"
#include "zel/debug/DebugRegister.h"
#include "zel/gpustage/GpuStage.h"

using client::Core;
using platform::Clock;

namespace {

constexpr double LONGEST_FRAME = 0.1;  // seconds that count: after a hold-up the game goes on where it was
constexpr int FPS_WINDOW = 300;
constexpr double SPINNER_SPEED = 100;   // degrees a second
constexpr auto CONTEXT_RECOVERS = 80s;  // until the second report, whose log tells how that went

}  // namespace

void MainBase::startFrames() {
    _tickProvider = &Core::injector->getInstance<TickProvider>();
    _lastFrameTime = Clock::now();
    _frames = platform::Loop::onFrame([this] { frameH(); });
}

void MainBase::frameH() {
    const base::Reentry frame(_isInFrame);  // a step may resize the stage
    if (frame.isNested() || !_active || !_awake || std::exchange(_skipFirstFrame, false)) return;
    const Milliseconds now = Clock::now();
    const double passed = Seconds(now - std::exchange(_lastFrameTime, now)).count();
    countFrame(passed);
    const double dt = std::min(passed, LONGEST_FRAME);
    _pendingDt += dt * _speedRegister->get().number(1);
    while (_pendingDt >= FIXED_DT) {
        _pendingDt -= FIXED_DT;
        // While textures hold up the picture, they hold up the game too.
        if (_lastFrameRendered) step();
    }
    const bool isRendered = _gpuStage->render();
    if (_longLoad->isShown() && isRendered && _lastFrameRendered) _longLoad->hide();
    _lastFrameRendered = isRendered;
    if (_renderSpinner) turnRenderSpinner(dt);
    Core::cookie->update();
}

void MainBase::step() {
    if (Core::app) Core::app->tick(FIXED_DT);
    if (Core::dialogEngine) Core::dialogEngine->tick(FIXED_DT);
    _tickProvider->tick(FIXED_DT);
}

void MainBase::countFrame(double seconds) {
    _fpsWindowSum += 1 / seconds;
    if (++_fpsWindowCount < FPS_WINDOW) return;
    _fpsRegister->set(base::number::toFixed(_fpsWindowSum / FPS_WINDOW, 2));
    _fpsWindowCount = 0;
    _fpsWindowSum = 0;
}

void MainBase::showSpinner() {
    _lastFrameRendered = false;
    _longLoad->show();
}

void MainBase::contextRestoredH() {
    if (_renderSpinner) return;
    _renderSpinner = create<client::ui::LoadingDialogA>();
    _renderSpinner->x = Core::screenPixelWidth / 2.0;
    _renderSpinner->y = Core::screenPixelHeight / 2.0;
    _renderSpinner->scaleX = _renderSpinner->scaleY = Core::dpiScale;
    _stage->overlays().add(_renderSpinner);
    _gpuStage->quickRender();
}

void MainBase::contextKilledH(int errorId) {
    const auto report = [errorId](const char* status) {
        Core::logError("Runtime error: #" + std::to_string(errorId), {}, Value::object({{"errorStatus", status}}));
    };
    report("startContextRecover");
    _contextReport.once(CONTEXT_RECOVERS, [report] { report("endContextRecover"); });
}

void MainBase::turnRenderSpinner(double seconds) {
    if (_lastFrameRendered) {
        _stage->overlays().remove(*std::exchange(_renderSpinner, nullptr));
        return;
    }
    _renderSpinner->rotation += SPINNER_SPEED * seconds;
    _gpuStage->quickRender();
}
