#pragma once
#include "main/ui/dialogs/requests/PillText.h"
#include "main/ui/dialogs/requests/ReqGrpUIGeneralGift.h"
#include "main/ui/dialogs/requests/ReqGrpUIPrize.h"
#include "main/ui/dialogs/requests/SubRequestsMenu.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::requests {

// The inbox where gifts are limited: on the left the kinds of what friends have sent, beside them the list of one kind.
class RequestsGroupDialog : public TitleDialog {
public:
    RequestsGroupDialog() { _pausesMachine = true; }

    void initialise() override;
    void resizeH() override;

protected:
    void tick(double dt) override;

private:
    struct Tab {
        std::shared_ptr<IButton> button;
        std::shared_ptr<PillText> count;
        std::shared_ptr<ReqGrpUI> group;
        std::shared_ptr<UIObject> page;
    };

    void build();
    std::shared_ptr<UIObject> createColumn(double height);
    std::shared_ptr<UIObject> createGiftsHeader(double width);
    void addTab(const char* label, std::string_view icon, std::shared_ptr<ReqGrpUI> group,
                std::shared_ptr<UIObject> page);
    void select(std::size_t tab);
    void fill();
    void refreshH() const;
    void endRefresh() const;
    void update();
    void updateLimit();
    void sendGiftsH();

    const std::shared_ptr<UIBox> _content = create<UIBox>();
    const std::shared_ptr<UIBox> _page = create<UIBox>();
    std::vector<Tab> _tabs;
    std::size_t _selected = 0;
    std::shared_ptr<ReqGrpUIGeneralGift> _gifts;
    std::shared_ptr<ReqGrpUIPrize> _prizes;  // only where these are collected
    std::shared_ptr<ReqGrpUI> _invitations;  // behind no tab
    std::shared_ptr<PillText> _countdown;    // to the next period, once the limit is reached
    std::shared_ptr<PillText> _remaining;
    std::shared_ptr<SubRequestsMenu> _menu;
    std::optional<std::pair<int, int>> _shownLimit;  // the gifts left and, without any, the seconds
};

}  // namespace client::ui::dialogs::requests
