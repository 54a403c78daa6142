#pragma once

namespace zel::ui::control {

class ScrollItemView;

// An entry of a scroll list. It learns which view shows it, so that it can refresh it when it changes.
class ScrollItemData {
public:
    virtual ~ScrollItemData() = default;
    virtual void setItemView(ScrollItemView&) {}
    virtual void removeItemView() {}
};

}  // namespace zel::ui::control
