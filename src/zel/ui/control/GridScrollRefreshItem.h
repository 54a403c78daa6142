#pragma once
#include "zel/ui/control/GridScrollItem.h"

namespace zel::ui::control {

// The entry above the first one: pulling it into sight and letting go asks for a refresh.
class GridScrollRefreshItem : public GridScrollItem {
public:
    enum State { STATE_SHOW = 0, STATE_REFRESHABLE = 1, STATE_REFRESHING = 2, STATE_RETREAT_AFTER_LOAD = 3 };

    using GridScrollItem::GridScrollItem;

    void state(State state) {
        _state = state;
        updateUI();
    }
    State state() const { return _state; }
    bool isBusy() const { return _state == STATE_REFRESHING || _state == STATE_RETREAT_AFTER_LOAD; }

protected:
    virtual void updateUI() {}

private:
    State _state = STATE_SHOW;
};

}  // namespace zel::ui::control
