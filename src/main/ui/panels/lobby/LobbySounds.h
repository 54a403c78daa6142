#pragma once

// For what plays or silences them from elsewhere. They do nothing without a lobby.
namespace client::ui::panels::lobby {

void playLobbyMurmur();
void setLobbyLoopEnabled(bool enabled);  // silent at once, back with a fade

}  // namespace client::ui::panels::lobby
