/*
 * Tells the player that a machine can be played in another app, and offers to install that. One
 * class serves two places: the source chooses the wording and the frame. Installing is left to
 * whoever listens to installBtnClickSignal.
 */
#include "main/ads/CrossPromoInfoDialog.h"

namespace client::ads {

// Copies the texts out of the record, so content need not outlive the call.
CrossPromoInfoDialog::CrossPromoInfoDialog(std::shared_ptr<MachineThemeData> machine, const Value& content,
                                           Source source)
    : _machine(std::move(machine)),
      _targetAppName(content["targetAppName"].text()),
      _newUserCoinsTxt(content["newUserCoinsTxt"].text()),
      _source(source) {
    _pausesMachine = true;
}

void CrossPromoInfoDialog::initialise() {
    const bool isLobby = _source == SOURCE_LOBBY;
    const std::string description =
        isLobby ? local("This game is available at our other app")
                : local("Do you know? You can play this game and others like it at our other app");
    // The two texts from the record are escaped, since they are not to be read as markup; the
    // description is the game's own.
    const auto texts =
        column(6, {text(description, 19, CREAM, 330), text(base::text::escapeMarkup(_targetAppName), 22, ACCENT, 330),
                   text(base::text::escapeMarkup(_newUserCoinsTxt), 17, CREAM, 330)});
    const auto tile = themeHelper().picture("machine." + _machine->getIdName() + ".LobbyTile",
                                            UIObjectIDs::CrossPromoInfoDialog_MACHINE_TILE_UIQUAD);
    // The dialog begins to close before listeners hear of the tap, so they need not close it
    // themselves.
    const auto install = [this] {
        close();
        installBtnClickSignal.dispatch();
    };
    const auto buttons = row(20, {cancelButton(local("Install later"), closing()),
                                  button(local("Install now"), install, {.mode = DefaultButtonModes::SOCIAL})});
    const auto content = column(16, {row(18, {tile, texts}), buttons});
    // In the lobby the dialog has a bare frame and is left by its buttons; in a machine it also
    // gets a title and a close button.
    isLobby ? initialiseChrome(content) : initTitleDialog(content, "Demo Game", {.hasCloseButton = true});
}

}  // namespace client::ads
