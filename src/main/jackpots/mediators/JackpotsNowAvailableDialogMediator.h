/*
 * Declares the link between the dialog and the jackpots, the machines and the event bus.
 * initialize() subscribes to the change event and to the view's click signal, and the rest of the
 * work runs from those two callbacks.
 */
#pragma once
#include "main/jackpots/events/ActiveJackpotsEvent.h"
#include "main/jackpots/helpers/JackpotsHelpers.h"
#include "main/jackpots/views/JackpotsNowAvailableDialog.h"

namespace client::jackpots::mediators {

// Lets the jackpots in the dialog climb, and leads to the machine that the player chooses.
class JackpotsNowAvailableDialogMediator : public Mediator {
public:
    // An upper limit: with two playable jackpots the dialog gets two.
    static constexpr std::size_t MOST_SHOWN = 3;

    JackpotsNowAvailableDialogMediator(views::JackpotsNowAvailableDialog& view, const JackpotsHelpers& jackpots,
                                       const MachinesModel& machines, EventDispatcher& eventBus)
        : _view(view), _jackpots(jackpots), _machines(machines), _eventBus(eventBus) {}

    void initialize() override;

private:
    void machineClickedH(const MachinesModel::Playable& machine);

    // These are references, so their targets must outlive the callbacks.
    views::JackpotsNowAvailableDialog& _view;
    const JackpotsHelpers& _jackpots;
    const MachinesModel& _machines;
    EventDispatcher& _eventBus;
};

}  // namespace client::jackpots::mediators
