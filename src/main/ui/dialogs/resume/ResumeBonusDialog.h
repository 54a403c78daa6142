#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::resume {

// Settles a bonus game that the last run left unfinished: it pays what that had won, or opens the game once more.
// One that fails again after this offer is taken for broken on this device, and compensated.
class ResumeBonusDialog : public ChromeUIDialog {
public:
    explicit ResumeBonusDialog(const Value& udata);

    void initialise() override;

private:
    std::string describe(bool compensates) const;
    void collect(bool compensates);
    void play();

    const int _machineId;
    const std::int64_t _won;
    const std::int64_t _compensation;
    std::shared_ptr<PlayableMachineThemeData> _machine;  // none: it is no longer in the lobby
    std::vector<std::shared_ptr<IButton>> _buttons;
};

}  // namespace client::ui::dialogs::resume
