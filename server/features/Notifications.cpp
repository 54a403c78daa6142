#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

// There is no service that could send a notification, so nothing is kept of the devices that ask for them.
void addNotifications(Game& game) {
    for (const char* page : {"remote/push_notif.php", "remote/push_notif_track.php"}) {
        game.pages.addOpen(page, [](Game&, const HttpRequest&) { return Pages::json(); });
    }
}

}  // namespace server::features
