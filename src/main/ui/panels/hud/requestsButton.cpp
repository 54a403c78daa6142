/*
 * Joins a button that opens the requests dialog with a counter of what waits. createRequestsButton
 * decides whether there is one: in local mode or with sharing disabled it returns an empty
 * HudControl, so its caller must allow for that.
 */
#include "main/ui/panels/hud/RequestsButton.h"
#include "main/Core.h"
#include "main/fb/RequestOutManager.h"
#include "main/textures/TextureCache.h"
#include "main/ui/dialogs/requests/RequestsDialogs.h"
#include "main/ui/panels/hud/PresentIconATextureSourceFactory.h"

namespace client {

namespace ui::panels::hud {

RequestsButton::RequestsButton(const HudParts& parts)
    : _button(parts.iconButton("REQUESTS", SpecialisedButtonTypes::ICON_GIFTS, "RequestsButton",
                               [] { Dialog::openRequests(); })),
      _counter(create<RequestsCounter>(parts)),
      _greyIcon(Core::persistantTextureCache->getTextureFromSourceFactory(PresentIconATextureSourceFactory())) {
    addChild(_button->getUI());
    addChild(parts.theme.styled(_counter, "RequestsButton_counter"));
}

// Both parts take the same state, so that the counter's background turns grey and bright again
// together with the button.
void RequestsButton::setActive(bool active) {
    _counter->setActive(active);
    _button->setActive(active);
}

}  // namespace ui::panels::hud

HudControl createRequestsButton(const HudParts& parts) {
    if (Core::localMode || !RequestOutManager::isSharingEnabled()) return {};
    return create<ui::panels::hud::RequestsButton>(parts);
}

}  // namespace client
