#pragma once
#include "zel/signals/Signal.h"

namespace zel::ui::dialog {

class DisplayDialog;

// The dialog engine as those see it who only follow what it shows.
class IDialogEngine {
public:
    virtual ~IDialogEngine() = default;

    signals::Signal<DisplayDialog&> signalDialogPostInitialise;  // it is about to open
    signals::Signal<DisplayDialog&> signalDialogRemoved;         // it has closed
    signals::Signal<DisplayDialog&> signalDialogPreDestroy;      // it ends now, whether it was ever opened or closed
};

}  // namespace zel::ui::dialog
