#pragma once
#include "main/Dialog.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::offers {

// Asks whether the player wants more coins for a video.
class WatchVideoForCoinsFreeCoinsCollectDialog : public ChromeUIDialog {
public:
    void initialise() override;
};

}  // namespace client::offers
