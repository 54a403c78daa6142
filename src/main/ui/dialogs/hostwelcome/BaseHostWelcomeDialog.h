#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::ui::dialogs::hostwelcome {

// The hostess greets the player. All its pieces stand in the middle; a product's subclass places them.
class BaseHostWelcomeDialog : public PopupDialog {
public:
    Signal<> signalOk;  // a given name, which nobody hears

    void initialise() override;

protected:
    virtual void createUIChain();
    virtual void createBackground();
    virtual void createHost();
    virtual void transformHost() {}
    virtual void createOkButton();
    virtual void transformOkButton() {}
    virtual void createTexts() {}
    virtual void onOkayClicked();

    const std::shared_ptr<UIBox> _content = create<UIBox>();
    std::shared_ptr<UIQuad> _host;
    std::shared_ptr<UIHBox> _okButtonBox;
};

}  // namespace client::ui::dialogs::hostwelcome
