#include "base/Json.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

// The game's own pages, and that of the push service which this server plays. It sends no notifications, so nothing is
// kept of the devices that ask for them.
void addNotifications(Game& game) {
    for (const char* page : {"remote/push_notif.php", "remote/push_notif_track.php"}) {
        game.pages.addOpen(page, [](Game&, const HttpRequest&) { return Pages::json(); });
    }
    game.pages.addOpen("push/api/v1/notifications/", [](Game&, const HttpRequest& request) {
        const bool isOpened = request.isPut && base::json::parse(request.body).value_or(Value())["opened"].flag();
        return isOpened ? Pages::json(Value::object({{"success", true}})) : HttpAnswer{.status = 400};
    });
}

}  // namespace server::features
