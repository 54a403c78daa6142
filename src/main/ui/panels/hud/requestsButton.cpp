#include "main/Core.h"
#include "main/fb/RequestOutManager.h"
#include "main/ui/dialogs/requests/RequestsDialogs.h"
#include "main/ui/panels/hud/RequestsCounter.h"

namespace client {

namespace {

class RequestsButton : public UIBox {
public:
    explicit RequestsButton(const HudParts& parts) : _counter(create<ui::panels::hud::RequestsCounter>(parts)) {
        const auto button = parts.iconButton("REQUESTS", SpecialisedButtonTypes::ICON_GIFTS, "RequestsButton",
                                             [] { Dialog::openRequests(); });
        addChild(button->getUI());
        addChild(parts.theme.styled(_counter, "RequestsButton_counter"));
    }

    void tick(double dt) { _counter->tick(dt); }

private:
    const std::shared_ptr<ui::panels::hud::RequestsCounter> _counter;
};

}  // namespace

HudControl createRequestsButton(const HudParts& parts) {
    if (Core::localMode || !RequestOutManager::isSharingEnabled()) return {};
    return create<RequestsButton>(parts);
}

}  // namespace client
