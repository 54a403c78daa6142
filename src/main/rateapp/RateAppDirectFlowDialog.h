#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::rateapp {

// Asked for by the player himself: the way to the store, without stars.
class RateAppDirectFlowDialog : public ChromeUIDialog {
public:
    void initialise() override;

private:
    void okH();
};

}  // namespace client::rateapp
