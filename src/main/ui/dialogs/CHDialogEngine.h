#pragma once
#include "Vocabulary.h"
#include "zel/ui/dialog/DialogEngine.h"

namespace client::ui::dialogs {

// The application's one dialog engine. It tells the event bus of every dialog that opens and closes, and the open
// machine when it has to pause: from when a dialog that asks for that comes on top until the last such dialog has
// ended.
class CHDialogEngine : public zel::ui::dialog::DialogEngine {
public:
    explicit CHDialogEngine(EventDispatcher& eventBus) : _eventBus(eventBus) {}

    Signal<> signalPauseMachine;
    Signal<> signalResumeMachine;

    void dialogPostOpen(DisplayDialog& dialog) override;

protected:
    void openNextDialog() override;
    void dialogPostCloseH(DisplayDialog& dialog) override;

private:
    void pausingDialogDestroyedH();

    EventDispatcher& _eventBus;
    int _pausingDialogs = 0;
};

}  // namespace client::ui::dialogs
