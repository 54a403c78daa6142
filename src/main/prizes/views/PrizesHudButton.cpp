/*
 * Puts a button on the HUD that asks over the event bus for the prize collection. From setUp()
 * until destroy() it is also published in PrizesButton::shown, where other code can find it.
 */
#include "main/prizes/views/PrizesHudButton.h"

#include "main/Core.h"
#include "main/prizes/PrizesButton.h"
#include "main/prizes/events/CollectionPrizesDialogEvent.h"

namespace client::prizes::views {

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
    // Another button may have taken the place in the meantime; its pointer must not be wiped by
    // the one that goes.
    if (PrizesButton::shown == this) PrizesButton::shown = nullptr;
}

}  // namespace client::prizes::views
