#pragma once
#include "main/paytable/views/TabbedPagesDialog.h"

namespace client::paytable::views {

// The paytable's Info page alone, which needs no machine.
class LobbyInfoDialog : public TabbedPagesDialog {
public:
    LobbyInfoDialog() : TabbedPagesDialog({}) {}
};

}  // namespace client::paytable::views
