/*
 * Declares the dialog that shows the inbox as one list. Its initialise builds the head, the list
 * and the buttons, the handlers answer rows through the inbox, and tick drives the rows' collapse.
 * Open rows are looked up in the list control each time; the dialog keeps no list of its own.
 */
#pragma once
#include "main/fb/RequestCall.h"
#include "main/ui/dialogs/requests/RequestsDialogItem.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"
#include "platform/Loop.h"
#include "zel/ui/control/TouchGridScrollControl.h"

namespace client::ui::dialogs::requests {

// The inbox where gifts are not limited: a single list, as the inbox was when it opened.
class RequestsDialog : public TitleDialog {
public:
    static constexpr double SCROLL_WIDTH = 520;

    RequestsDialog() { _pausesMachine = true; }

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    using Row = std::shared_ptr<RequestsDialogItem>;

    // No group is empty; its requests share one sender and one kind.
    std::vector<client::fb::Requests> grouped() const;
    std::shared_ptr<UIObject> createHead() const;
    std::shared_ptr<UIObject> createList();
    void addRow(const client::fb::Requests& requests);
    std::vector<Row> rows() const;  // without those that collapse
    void acceptH(RequestsDialogItem& row);
    void ignoreH(RequestsDialogItem& row);
    void acceptAllCoins();
    void collect(const std::vector<Row>& coins, const UIObject& from);
    void remove(const std::vector<Row>& answered);
    void dropGone();  // what was answered on another device meanwhile
    void update();

    // A null reply leaves the status alone; done is shown on success.
    void showSending(client::fb::RequestCall* reply, const std::string& done);
    void showStatus(const std::string& status);
    void showIdle();
    static std::string statusAfter(const RequestsDialogItem& row);

    const std::shared_ptr<zel::ui::control::TouchGridScrollControl> _list =
        create<zel::ui::control::TouchGridScrollControl>();
    IThemeHelper::Text _status;
    platform::Timer _statusTimer;
    // Made by createList; update shows it when no open row is left.
    std::shared_ptr<UIObject> _emptyText;
    std::shared_ptr<IButton> _collectAll;
};

}  // namespace client::ui::dialogs::requests
