/*
 * Turns one trigger record into listeners on the event bus and acts when the awaited event comes.
 * The record's type names the moment, its kill triggers name what ends the wait, and its action
 * says whether to open, close or hide. Both act and end release the command, and with that the
 * wait is over. An immediate trigger skips the waiting and acts within execute.
 */
#include "main/playersegmentationoffers/commands/PlayerSegmentationOffersSetupTriggerCommand.h"

#include "base/ClassName.h"
#include "machine/events/MachineEvent.h"
#include "main/app/events/AppEvent.h"
#include "main/common/spins/SpinEvent.h"
#include "main/genericassets/events/GenericViewEvent.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferDialogEvent.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferEvent.h"
#include "rigwork/Context.h"

namespace client::playersegmentationoffers::commands {

using app::events::AppEvent;
using events::PlayerSegmentationOfferDialogEvent;
using events::PlayerSegmentationOfferEvent;
using events::PlayerSegmentationOfferTriggerEvent;
using genericassets::events::GenericViewEvent;
using models::PlayerSegmentationOfferTypes;
using zel::ui::dialog::DialogEvent;

namespace {

constexpr const char* IMMEDIATE = "immediate";

// By the names of these events the server names the moments.
constexpr std::string_view MOMENTS[] = {
    SpinEvent::SPIN_TRIGGERED.name,           SpinEvent::SPIN_STARTED.name,     SpinEvent::SPIN_FINISHED.name,
    MachineEvent::MACHINE_TURN_COMPLETE.name, MachineEvent::LOAD_COMPLETE.name,
};
constexpr std::string_view ENDS[] = {
    AppEvent::APP_BACK_TO_LOBBY.name,         MachineEvent::LOAD_COMPLETE.name, MachineEvent::CLEARED.name,
    MachineEvent::MACHINE_TURN_COMPLETE.name, SpinEvent::SPIN_STARTED.name,     SpinEvent::SPIN_TRIGGERED.name,
};

// Whatever class the event has.
void listen(EventDispatcher& eventBus, std::span<const std::string_view> known, const std::string& name, auto* owner,
            auto handler) {
    // A name that isn't in the table is ignored, so the server can only pick among the listed
    // events.
    const auto found = std::ranges::find(known, name);
    // Uses the table's entry rather than name, because the table lasts as long as the program and
    // name may be a temporary of the caller.
    if (found != known.end()) eventBus.add(EventType<Event>{*found}, owner, handler);
}

}  // namespace

void PlayerSegmentationOffersSetupTriggerCommand::execute() {
    if (_trigger["type"].text() == IMMEDIATE) return act();
    // The listeners run after execute has returned, so the command has to be kept for them.
    _context.detain(*this);
    waitForMoment();  // first: what is also an end brings the offer
    waitForEnd();
}

void PlayerSegmentationOffersSetupTriggerCommand::waitForMoment() {
    const std::string moment = _trigger["type"].text();
    listen(_eventBus, MOMENTS, moment, this, &PlayerSegmentationOffersSetupTriggerCommand::act);
    // This moment is not in MOMENTS because its handler needs the event itself, to tell which
    // dialog has closed.
    if (moment != DialogEvent::POST_CLOSED.name) return;
    _eventBus.add(DialogEvent::POST_CLOSED, this, &PlayerSegmentationOffersSetupTriggerCommand::dialogClosedH);
}

void PlayerSegmentationOffersSetupTriggerCommand::waitForEnd() {
    for (const Value& name : _trigger["killTriggers"].items()) {
        listen(_eventBus, ENDS, name.text(), this, &PlayerSegmentationOffersSetupTriggerCommand::end);
    }
    _eventBus.add(PlayerSegmentationOfferEvent::REMOVED, this, [this](const PlayerSegmentationOfferEvent& event) {
        if (event.vo == _offer) end();
    });
    _eventBus.add(PlayerSegmentationOfferTriggerEvent::KILL, this,
                  [this](const PlayerSegmentationOfferTriggerEvent& event) {
                      if (event.vo == _offer) end();
                  });
}

void PlayerSegmentationOffersSetupTriggerCommand::dialogClosedH(const DialogEvent& event) {
    const std::string& name = base::className(event.dialog);
    const auto isIt = [&](const Value& awaited) { return awaited.text() == name; };
    // With an empty list nothing matches, and closing an unlisted dialog leaves the wait as it is.
    if (std::ranges::any_of(_trigger["dialog_triggers"].items(), isIt)) act();
}

void PlayerSegmentationOffersSetupTriggerCommand::act() {
    // The release in end lets go of the command, yet the lines after it still read its members, so
    // this keeps it until act returns.
    const Hold hold(*this);
    // An immediate trigger gets here too, without a detain before it, so release has to accept
    // that.
    end();
    const std::string action = _trigger["trigger_action"].text();
    if (action == "open") return open();
    // Only these two names count; with another action the wait is over and nothing is sent.
    for (const GenericViewEvent::Type type : {GenericViewEvent::CLOSE, GenericViewEvent::HIDE}) {
        if (action == type.name) _eventBus.dispatchEvent(GenericViewEvent(type, _offer->assetSourceID));
    }
}

void PlayerSegmentationOffersSetupTriggerCommand::end() {
    _context.release(*this);
}

void PlayerSegmentationOffersSetupTriggerCommand::open() const {
    // A dialog may still lack its pack, since ShowPlayerSegmentationOfferDialogCommand loads it.
    // Other views open only if loaded; otherwise the trigger is used up with just a log line.
    if (_offer->type == PlayerSegmentationOfferTypes::TYPE_DIALOG) {
        _eventBus.dispatchEvent(PlayerSegmentationOfferDialogEvent(PlayerSegmentationOfferDialogEvent::OPEN_DIALOG,
                                                                   _offer, _trigger["queued"].flag()));
    } else if (_offer->isLoaded()) {
        _eventBus.dispatchEvent(GenericViewEvent(GenericViewEvent::OPEN, _offer->assetSourceID));
    } else {
        Log::debug(this, "not loaded: " + _offer->debug());
    }
}

}  // namespace client::playersegmentationoffers::commands
