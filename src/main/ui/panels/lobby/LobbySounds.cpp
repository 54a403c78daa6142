/*
 * Passes both calls on to the lobby, looking it up each time because there may be none.
 */
#include "main/ui/panels/lobby/LobbySounds.h"

#include "main/Gui.h"
#include "main/ui/panels/lobby/LobbyPanel.h"

namespace client::ui::panels::lobby {

void playLobbyMurmur() {
    if (Gui::lobby) Gui::lobby->playAmbientSound();
}

void setLobbyLoopEnabled(bool enabled) {
    if (Gui::lobby) Gui::lobby->setLoopEnabled(enabled);
}

}  // namespace client::ui::panels::lobby
