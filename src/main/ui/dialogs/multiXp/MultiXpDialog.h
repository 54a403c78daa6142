#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::ui::dialogs::multiXp {

// A picture of double experience, with words and a button over its lower half. A tap anywhere on it does what the
// button does.
class MultiXpDialog : public PopupDialog {
protected:
    // At the end of initialise().
    void present(const std::string& pictureId, std::shared_ptr<UIObject> words, std::shared_ptr<IButton> button);
    void addCloseButton();  // after that
    void pressedH();
    virtual void actionH() = 0;

private:
    std::shared_ptr<UIBox> _content;
};

}  // namespace client::ui::dialogs::multiXp
