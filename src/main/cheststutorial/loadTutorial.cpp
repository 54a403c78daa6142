/*
 * Creates the hostess's view and hands it to the overlay of the HUD.
 */
#include "main/Gui.h"
#include "main/cheststutorial/views/TutorialHUDUI.h"

namespace client {

namespace app {
struct PlayerLoad;
}

void loadTutorial(const app::PlayerLoad&) {
    Gui::hudPanelOverlay->addChild(create<cheststutorial::views::TutorialHUDUI>());
}

}  // namespace client
