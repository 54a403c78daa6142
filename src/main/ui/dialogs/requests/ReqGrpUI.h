#pragma once
#include "main/ui/dialogs/requests/ReqGrpUIScrollItem.h"
#include "zel/ui/control/TouchGridScrollControl.h"

namespace client::ui::dialogs::requests {

class RefreshItem;

// One list of the grouped inbox. What is tapped is accepted, and its row collapses: here an invitation, for the rest
// see the subclasses. Pulled down at its top and let go, it asks for what is new.
class ReqGrpUI : public UIBox {
public:
    ReqGrpUI(std::shared_ptr<TextureGroup> textureGroup, double width, double height, const char* emptyMessage);

    // All that belongs here, the newest first. What is listed already keeps its row.
    void fill(const client::fb::Requests& requests);
    void endRefresh();  // also one that has failed
    int itemCount() const { return static_cast<int>(rows().size()); }
    void tick(double dt);  // while it is shown

    Signal<> signalChanged;  // its rows
    Signal<> signalTouched;
    Signal<> signalRefreshRequests;

protected:
    using Row = std::shared_ptr<ReqGrpUIScrollItemI>;
    using List = zel::ui::control::TouchGridScrollControl;

    void setUp() override;

    virtual bool sharesRow(const RequestsInItem&, const RequestsInItem&) const { return false; }
    virtual void acceptH(ReqGrpUIScrollItemI& row);
    virtual void arrange() {}  // what stands between the rows; before the list is laid out

    std::vector<Row> rows() const;  // without those that collapse, from the top
    void remove(const std::vector<Row>& answered);
    void drop(ReqGrpUIScrollItemI& row);  // at once; its requests stay where they are

    static constexpr int FIRST = 2;  // of the list's places that is a row's

    const std::shared_ptr<TextureGroup> _textureGroup;
    const double _width;
    const std::shared_ptr<List> _list = create<List>();

private:
    Row rowOf(const client::fb::Requests& requests);
    void ignoreH(ReqGrpUIScrollItemI& row);
    void updateEmptyText();

    const std::shared_ptr<RefreshItem> _refreshItem;
    const std::shared_ptr<UIObject> _emptyText;
};

}  // namespace client::ui::dialogs::requests
