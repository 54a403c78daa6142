#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::settings {

// Makes sure that the player means it.
class SettingsDeleteAccountPromptDialog : public TitleDialog {
public:
    void initialise() override;

private:
    void confirmH();
};

}  // namespace client::settings
