#pragma once
#include "machine/theme/dialogs/DialogCard.h"

namespace machine::theme::dialogs {

// Draws a card for the dialog whose member it is. That dialog lives on the machine's atlas, so it goes when the machine
// is left.
class DialogCardView {
public:
    // Its style sheet has the machine's id name, unless it is told another.
    DialogCardView(DisplayDialog& dialog, MachineBase& machine, std::string styleName = {});

    void closeWithMachine();  // in the dialog's setUp()
    // A box of no size around the card. A picture that the atlas lacks is an error.
    std::shared_ptr<UIBox> build(const DialogCard& card, const std::shared_ptr<TextureGroup>& textGroup);

    Display2d& picture() const { return *_picture; }

private:
    std::shared_ptr<UIBox> createButton(const DialogCard::Button& button, const std::shared_ptr<TextureGroup>& group);

    DisplayDialog& _dialog;
    const std::weak_ptr<MachineBase> _machine;
    const std::shared_ptr<TextureGroup> _machineTextures;
    const std::string _styleName;
    std::shared_ptr<Display2d> _picture;
    std::vector<std::shared_ptr<BaseButton>> _buttons;
};

}  // namespace machine::theme::dialogs
