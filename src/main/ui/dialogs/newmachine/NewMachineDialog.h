#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::newmachine {

// The hostess congratulates on a machine that was unlocked, and offers to open it.
class NewMachineDialog : public TitleDialog {
public:
    explicit NewMachineDialog(std::shared_ptr<PlayableMachineThemeData> themeData) : _themeData(std::move(themeData)) {}

    void initialise() override;

private:
    void answer(bool triesNow);
    void closeButtonClickedH() override { answer(false); }

    const std::shared_ptr<PlayableMachineThemeData> _themeData;
};

}  // namespace client::ui::dialogs::newmachine
