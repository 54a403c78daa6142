#pragma once
#include "main/Dialog.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::unlocking {

// The player has the keys for a machine, which he can use in the lobby.
class GoToLobbyToUnlockDialog : public ChromeUIDialog {
public:
    void initialise() override;
};

// He has not, and the shop sells them.
class GoToShopToBuyKeysDialog : public ChromeUIDialog {
public:
    void initialise() override;
};

}  // namespace client::unlocking

namespace client::Dialog {

// What a locked machine still needs.
void openLockedMachine(int machineId);

}  // namespace client::Dialog
