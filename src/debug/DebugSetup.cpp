/*
 * Builds the staff's debug menu and connects it with the game. setUp() makes the view, fills it
 * with the profiles, sets the registers, adds the commands and then listens to touches, keys and
 * pointers. Two fingers or a command toggle the menu, Control with a mouse press opens the display
 * tracking, and another command shows or hides the frame rate. The single instance is held by a
 * static pointer, which keeps the listeners and commands it owns going.
 */
#include "debug/DebugSetup.h"

#include "debug/Console.h"
#include "debug/CoreInspector.h"
#include "debug/FrameRateMonitor.h"
#include "debug/profiles/Profile.h"
#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/RtAppMain.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/debug/StaffDialogs.h"
#include "main/ui/dialogs/displaytracking/DisplayTrackingDialog.h"
#include "platform/window/NativeStage.h"
#include "zel/debug/Debugger.h"
#include "zel/debug/IStorageDebugger.h"
#include "zel/debug/RemoteDebugger.h"
#include "zel/debug/view/DebugView.h"
#include "zel/gpustage/GpuStage.h"

namespace debug {

using platform::window::KeyEvent;
using platform::window::PointerEvent;

namespace {

constexpr double MENU_SCALE = 0.6;  // so that the list of profiles fits the lowest screen
constexpr int REMOTE_DEBUGGER_PORT = 1988;
constexpr double MONITOR_TOP = 50;  // pixels
constexpr int MOUSE = 1;

}  // namespace

void DebugSetup::initAdminMode() {
    if (!_instance) _instance = create<DebugSetup>();
}

DebugSetup::~DebugSetup() {
    // The monitor hangs in the stage's overlays, so it has to be taken off there. While none is
    // shown, _stage isn't touched.
    if (_monitor) _stage->overlays().remove(*_monitor);
}

void DebugSetup::setUp() {
    _stage = sharedFrom(Core::stage);
    _view = create<zel::debug::view::DebugView>();
    // Core gets a plain pointer; _view is what keeps the object alive.
    Core::debugView = _view.get();
    _view->linkStage(_stage, Core::dpiScale * MENU_SCALE);
    for (const auto& layout : profiles::Profile::layouts()) {
        _view->addProfile(layout.name, create<profiles::Profile>(layout));
    }
    Console::set("advanced_tests", "test");
    Console::set("debug_profile", "spin");
    Console::set("Core", create<CoreInspector>());
    addCommands();

    Core::gpuStage->getRootContainer().signalTouch.add(this, &DebugSetup::rootTouchH);
    _stage->signalKey.add(this, [this](const KeyEvent& key) { _isControlHeld = key.control; });
    _stage->signalEveryPointer.add(this, &DebugSetup::pointerH);
}

void DebugSetup::addCommands() {
    Console::addCommand("sendlog", [](auto) { Dialog::openErrorReport(); });
    Console::addCommand("remote", [](const Value& host) {
        Core::remoteDebugger->connect(host.text(), REMOTE_DEBUGGER_PORT, Core::storageDebugger->getCurrentLog());
    });
    Console::addCommand("test", [](auto) { Core::analyticsManager->appsFlyer().test(); });
    // Commands that use this object are registered with it as their owner, so that they end with
    // it. Those that reach only for Core or Dialog need none.
    Console::addCommand("showDebugInfo", *this, [this](auto) {
        Dialog::openDebugInfo();
        _view->toggle();
    });
    Console::addCommand("updateudata", [](auto) {
        // Does nothing until the application is preloaded.
        if (Core::app->isPreloaded()) Core::gameRequestManager->sendEach("uData");
    });
    Console::addCommand("toggleFps", *this, [this](auto) { toggleFps(); });
    Console::addCommand("restart", [](auto) { Core::app->restart(true); });
    // Goes to the debugger directly, because Console passes on one argument only and gives no
    // answer. 6 and 7 answer 42, a single factor answers an empty Value, and a third is ignored.
    zel::debug::Debugger::instance().addCommand("fcntest", [](std::span<const Value> factors) {
        return factors.size() < 2 ? Value() : Value(factors[0].toNumber() * factors[1].toNumber());
    });
}

void DebugSetup::toggleFps() {
    // exchange() empties _monitor and hands the old pointer to remove(), so the next call finds
    // none and makes a new one.
    if (_monitor) return _stage->overlays().remove(*std::exchange(_monitor, nullptr));
    _monitor = create<FrameRateMonitor>();
    _monitor->y = MONITOR_TOP;
    _monitor->scaleX = _monitor->scaleY = 2 * Core::dpiScale;
    _stage->overlays().add(_monitor);
}

void DebugSetup::rootTouchH(const SwipeEvent& event) {
    // Only the press that brings the number of touches to exactly two counts; a third finger does
    // nothing.
    if (event.getType() != SwipeEvent::DOWN || event.getStage().getTouchCount() != 2) return;
    _view->toggle();
    event.getStage().cancelTouch(true);
}

void DebugSetup::pointerH(const PointerEvent& event) {
    // Whether Control is held comes from the latest key event, not from the pointer event itself.
    if (!_isControlHeld || event.kind != PointerEvent::DOWN || event.id != MOUSE) return;
    Dialog::open<client::ui::dialogs::displaytracking::DisplayTrackingDialog>(Dialog::Turn::LAST, event.position);
}

}  // namespace debug
