#pragma once
#include "main/ui/dialogs/invite/InviteDialogControl.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"
#include "zel/layout/UINativeInputText.h"
#include "zel/ui/control/TouchScrollControl.h"

namespace client::ui::dialogs::invite {

// The full-screen picker: the friends to choose from on the left, the chosen on the right. It follows its control.
class AbstractInviteDialog : public TitleDialog {
public:
    void initialise() override;
    void resizeH() override;

protected:
    using ScrollControl = zel::ui::control::TouchScrollControl;

    struct Labels {  // in English
        std::string header;
        std::string send;
        std::vector<std::string> tip;  // while nobody is chosen; a paragraph each
        std::int64_t number;           // that the tip names
    };
    struct Tab {
        InviteDialogControl::Tab type;
        std::string label;  // as it is shown
    };

    AbstractInviteDialog(std::string requestType, int subType);

    virtual Labels labels() const = 0;
    virtual std::vector<Tab> tabs() const { return {}; }
    virtual std::shared_ptr<UIObject> createInfoBox(double /*width*/) { return nullptr; }  // above the chosen
    virtual void chosenChangedH() {}
    virtual void sendH() { _control->send(); }

    void tick(double dt) override;
    void close() override;

    const std::shared_ptr<InviteDialogControl> _control;

private:
    void load();
    void build();
    std::shared_ptr<UIObject> createSelector(double width, double height);
    std::shared_ptr<UIObject> createTabs();
    std::shared_ptr<UIObject> createSearchField(double width);
    std::shared_ptr<UIObject> createSender(double width, double height);
    std::shared_ptr<UIObject> createTip(double width) const;
    void loadPicture(InviteFriendData& wanting);
    void searchChangedH();
    void refresh();
    void endWait();

    const std::shared_ptr<UIBox> _content = create<UIBox>();
    std::shared_ptr<ScrollControl> _selectorList;
    std::shared_ptr<ScrollControl> _senderList;
    std::vector<std::pair<InviteDialogControl::Tab, std::shared_ptr<IButton>>> _tabButtons;
    std::shared_ptr<IButton> _selectAllButton;
    std::shared_ptr<IButton> _sendButton;
    std::shared_ptr<UIObject> _tip;
    std::shared_ptr<UIQuad> _arrow;
    double _arrowTime = 0;
    std::shared_ptr<zel::layout::UINativeInputText> _searchField;
    std::shared_ptr<UIObject> _searchPrompt;
    std::shared_ptr<BaseButton> _searchResetButton;
    std::vector<std::shared_ptr<InviteFriendData>> _pictured;  // who has a picture, the oldest first
    std::weak_ptr<DisplayDialog> _wait;
};

}  // namespace client::ui::dialogs::invite
