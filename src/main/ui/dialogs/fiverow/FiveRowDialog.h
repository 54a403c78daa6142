#pragma once
#include "Vocabulary.h"
#include "machine/Forward.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::fiverow {

// Congratulates on five of one symbol on a line, and offers to share the luck. The machine's lines stand still while
// the player chooses his friends.
class FiveRowDialog : public TitleDialog {
public:
    explicit FiveRowDialog(std::shared_ptr<CoreTexture> symbol);

    void initialise() override;

private:
    void shareH();
    void sharedH();

    const std::shared_ptr<CoreTexture> _symbol;
    const std::weak_ptr<MachineBase> _machine;
};

}  // namespace client::ui::dialogs::fiverow
