/*
 * Plays the short show for a full card, driven by the time that tick() adds up. initialise()
 * builds the parts at double size, and tick() lets them drop to their normal size one after
 * another, has the voice speak, makes the background swell, lights the glow and finally closes the
 * dialog. The order in which the parts are added matters, both for what covers what and because
 * tick() takes the first one for the background.
 */
#include "main/quests/views/AnnounceQuestCompleteDialog.h"

#include "main/Core.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/voiceover/GlobalVoiceOverSoundEvent.h"

namespace client::quests::views {

using ui::dialogs::anchor;

void AnnounceQuestCompleteDialog::initialise() {
    constexpr double CARD_Y = -34;
    constexpr double CAPTION_Y = 72;
    // add() puts its parts into the stage, so this must exist first.
    _stage = anchor({});
    _glow = anchor({themeHelper().picture("quests.AnnounceQuestCompleteBgGlow")});
    _glow->alpha(0);
    add(themeHelper().picture("quests.AnnounceQuestCompleteBg"), 0, 0, 0.3, false);
    // Added between the background and the card, so that it shines behind the card.
    _stage->addChild(_glow);
    add(themeHelper().picture("quests.AnnounceQuestCompleteCard"), CARD_Y, 0.15, 0.25);
    add(themeHelper().picture("quests.AnnounceQuestCompleteCompleted"), CAPTION_Y, 0.3, 0.5);
    initialisePopup(_stage, false);
}

void AnnounceQuestCompleteDialog::add(std::shared_ptr<UIObject> ui, double y, double delay, double duration,
                                      bool fadesIn) {
    const auto place = anchor({std::move(ui)}, {0, y});
    // Starts at 2 and changes by -1, so it ends at scale 1.
    GameTween drop(2, -1, duration, TweenFcn::outBounce);
    drop.setDelay(delay);
    place->setScale(2, 2);
    place->alpha(fadesIn ? 0 : 1);
    _stage->addChild(place);
    _parts.push_back({place, drop, fadesIn});
}

void AnnounceQuestCompleteDialog::tick(double dt) {
    constexpr double SAID_AT = 0.7;  // while it swells for a moment
    constexpr double SWELLING = 0.1;
    constexpr double GLOW_AT = 0.8;
    constexpr double GLOW_SECONDS = 1.5;
    constexpr double END = 3.3;
    const Hold hold(*this);
    PopupDialog::tick(dt);
    // Taken before the time moves on, so the voice is sent once, in the tick that crosses 0.7: a
    // step from 0.65 to 0.75 triggers it, the next one does not.
    const bool isSaid = _time >= SAID_AT;
    _time += dt;
    if (!isSaid && _time >= SAID_AT) {
        Core::eventBus->dispatchEvent(GlobalVoiceOverSoundEvent("cardcompleted.somesfx"));
    }
    for (Part& part : _parts) {
        // Tested before the step, so the tick that completes a drop still applies its final value.
        if (part.drop.isComplete()) continue;
        part.drop.tick(dt);
        const double scale = part.drop.getValue();
        part.ui->setScale(scale, scale);
        // Opacity follows the size: 0 at scale 2, 0.5 at 1.5 and 1 at 1.
        if (part.fadesIn) part.ui->alpha(std::clamp(2 - scale, 0.0, 1.0));
    }
    if (_parts.front().drop.isComplete()) {
        // A peak around 0.7 seconds: scale 1.05 at 0.65, 1.1 at 0.7, and plain 1 before 0.6 and
        // after 0.8.
        const double scale = 1 + std::max(0.0, SWELLING - std::abs(_time - SAID_AT));
        _parts.front().ui->setScale(scale, scale);
    }
    // Below 0 until 0.8 seconds, hence the clamp; the glow is full at 2.3, one second before the
    // end.
    _glow->alpha(TweenFcn::outBounce(std::clamp((_time - GLOW_AT) / GLOW_SECONDS, 0.0, 1.0)));
    if (_time > END) close();
}

}  // namespace client::quests::views
