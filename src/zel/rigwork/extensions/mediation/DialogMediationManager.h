#pragma once
#include "base/Object.h"

namespace rigwork {
class MediatorMap;
}
namespace zel::ui::dialog {
class DisplayDialog;
class IDialogEngine;
}  // namespace zel::ui::dialog

namespace zel::rigwork::extensions::mediation {

// Gives each dialog its mediators when it is about to open, and ends them just before the dialog ends.
class DialogMediationManager : public base::Object {
public:
    DialogMediationManager(ui::dialog::IDialogEngine& dialogEngine, ::rigwork::MediatorMap& mediatorMap)
        : _dialogEngine(dialogEngine), _mediatorMap(mediatorMap) {}

    void beginListening();
    void stopListening();

private:
    void postInitialiseH(ui::dialog::DisplayDialog& dialog);
    void preDestroyH(ui::dialog::DisplayDialog& dialog);

    ui::dialog::IDialogEngine& _dialogEngine;
    ::rigwork::MediatorMap& _mediatorMap;
};

}  // namespace zel::rigwork::extensions::mediation
