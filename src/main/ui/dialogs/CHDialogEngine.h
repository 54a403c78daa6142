#pragma once
#include "zel/ui/dialog/DialogEngine.h"

namespace rigwork {
class EventDispatcher;
}

namespace client::ui::dialogs {

// The application's one dialog engine. It tells the event bus of every dialog that opens and closes, and the open
// machine when it has to pause: from when a dialog that asks for that comes on top until the last such dialog has
// ended.
class CHDialogEngine : public zel::ui::dialog::DialogEngine {
public:
    explicit CHDialogEngine(rigwork::EventDispatcher& eventBus) : _eventBus(eventBus) {}

    zel::signals::Signal<> signalPauseMachine;
    zel::signals::Signal<> signalResumeMachine;

    void dialogPostOpen(zel::ui::dialog::DisplayDialog& dialog) override;

protected:
    void openNextDialog() override;
    void dialogPostCloseH(zel::ui::dialog::DisplayDialog& dialog) override;

private:
    void pausingDialogDestroyedH();

    rigwork::EventDispatcher& _eventBus;
    int _pausingDialogs = 0;
};

}  // namespace client::ui::dialogs
