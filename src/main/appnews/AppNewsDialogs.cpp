/*
 * Opens the news dialog with the turn LAST, on the news the injector's model holds at that moment.
 */
#include "main/appnews/AppNewsDialogs.h"

#include "main/Core.h"
#include "main/appnews/AppNewsDialog.h"

namespace client::Dialog {

Opened<appnews::AppNewsDialog> openAppNewsDialog() {
    return open<appnews::AppNewsDialog>(Turn::LAST, Core::injector->getInstance<appnews::AppNewsModel>());
}

}  // namespace client::Dialog
