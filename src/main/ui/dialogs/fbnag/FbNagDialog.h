#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::fbnag {

// The reasons to connect with the social network; for a player who has, the way to log out.
class FbNagDialog : public TitleDialog {
public:
    explicit FbNagDialog(bool allowClose) : _allowClose(allowClose) {}

    Signal<> signalLaterClicked;

    void initialise() override;

private:
    std::shared_ptr<UIVBox> createAccount();
    std::shared_ptr<UIVBox> createReasons();
    void connectH();
    void laterH();

    const bool _allowClose;
};

}  // namespace client::ui::dialogs::fbnag
