#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "zel/ui/button/CheckButton.h"

namespace client::ui::dialogs::invite {

// Asks whether he pays for his requests. He can have it never ask again.
class AskForPrizesConfirmDialog : public ChromeUIDialog {
public:
    AskForPrizesConfirmDialog(std::int64_t price, int numRequests) : _price(price), _numRequests(numRequests) {}

    static bool needsConfirmation();

    Signal<> signalConfirmed;  // once it has closed

    void initialise() override;

private:
    std::string message() const;
    std::shared_ptr<UIObject> createCheckBox();
    void confirmH();

    const std::int64_t _price;
    const int _numRequests;
    std::shared_ptr<zel::ui::button::CheckButton> _autoConfirm;
};

}  // namespace client::ui::dialogs::invite
