#pragma once
#include "Vocabulary.h"
#include "main/Locator.h"
#include "platform/window/PointerEvent.h"

namespace debug {

class FrameRateMonitor;

// The staff's menu, its commands and its gestures. Once set up they stay until the program ends, also for a player who
// logs in next: the server decides what each of their requests may do.
class DebugSetup : public Object, client::Locator {
public:
    static void initAdminMode();  // only the first call counts

    ~DebugSetup() override;

protected:
    void setUp() override;

private:
    void addCommands();
    void toggleFps();
    void rootTouchH(const SwipeEvent& event);
    void pointerH(const platform::window::PointerEvent& event);

    static inline auto& _instance = field<std::shared_ptr<DebugSetup>>();

    std::shared_ptr<platform::window::NativeStage> _stage;
    std::shared_ptr<zel::debug::view::DebugView> _view;
    std::shared_ptr<FrameRateMonitor> _monitor;  // while it is shown
    bool _isControlHeld = false;
};

}  // namespace debug
