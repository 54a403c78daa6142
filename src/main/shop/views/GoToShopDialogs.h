#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::shop::views {

// The player lacks what he wants to spend. It leads to the page of the shop that sells it.
class GoToShopDialog : public TitleDialog {
protected:
    void build(const char* title, std::shared_ptr<UIObject> content, const char* action, std::string_view page);
    std::shared_ptr<UIObject> message(const char* pictureId, const char* words) const;
};

class NotEnoughKeysDialog : public GoToShopDialog {
public:
    void initialise() override;
};

class NotEnoughGemsDialog : public GoToShopDialog {
public:
    explicit NotEnoughGemsDialog(bool isShopOpen) : _isShopOpen(isShopOpen) {}

    void initialise() override;

private:
    const bool _isShopOpen;
};

}  // namespace client::shop::views
