#include "main/prizes/PrizesButton.h"
#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/prizes/events/CollectionPrizesDialogEvent.h"
#include "main/prizes/views/PrizesHudButton.h"

namespace client {

namespace prizes::views {

PrizesHudButton::PrizesHudButton(const HudParts& parts)
    : _button(parts.theme.button(parts.textureGroup, Core::localString->load("PRIZES"),
                                 {.contexts = {StyleContextTypes::HUD},
                                  .id = "MachinePrizesButton",
                                  .types = {SpecialisedButtonTypes::ICON_PRIZES}})),
      _burst(*parts.textureGroup) {}

void PrizesHudButton::setUp() {
    _button->setClickSoundClass(std::nullopt);  // whatever opens the collection is heard
    _button->signalClicked.add(this, [] { Core::eventBus->dispatchEvent(events::CollectionPrizesDialogEvent(true)); });
    addChild(_button->getUI());
    _burst.attach(_button, *getContainer());
    PrizesButton::shown = this;
}

void PrizesHudButton::destroy() {
    if (PrizesButton::shown == this) PrizesButton::shown = nullptr;
}

}  // namespace prizes::views

std::optional<Point> prizes::PrizesButton::point() {
    if (!shown) return std::nullopt;
    const Rectangle bounds = shown->getGlobalBounds();
    return Point{bounds.x + bounds.width / 2, bounds.y + bounds.height / 2};
}

void prizes::PrizesButton::burst() {
    if (shown) shown->burst();
}

HudControl createPrizesButton(const HudParts& parts) {
    if (!Core::userManager->currentPlayer()->hasLegacyPrizes()) return {};
    return create<prizes::views::PrizesHudButton>(parts);
}

}  // namespace client
