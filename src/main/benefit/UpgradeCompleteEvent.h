/*
 * Brings a finished upgrade to the screen: the event carries the facts of it, and the command
 * passes them on to a new dialog, which it opens with Turn::PRIORITY.
 */
#pragma once
#include "main/benefit/UpgradeCompleteDialog.h"

namespace client::benefit {

// An upgrade has gone a level up.
class UpgradeCompleteEvent : public Event {
public:
    static constexpr EventType<UpgradeCompleteEvent> COMPLETE{"UpgradeCompleteEvent_COMPLETE"};

    explicit UpgradeCompleteEvent(UpgradeCompleteDialogVO upgrade) : Event(COMPLETE), vo(std::move(upgrade)) {}

    const UpgradeCompleteDialogVO vo;
};

class UpgradeCompleteDialogOpenCommand : public Command {
public:
    explicit UpgradeCompleteDialogOpenCommand(const UpgradeCompleteEvent& event) : _event(event) {}

    void execute() override { Dialog::open<UpgradeCompleteDialog>(Dialog::Turn::PRIORITY, _event.vo); }

private:
    // Refers to the event itself, so execute() has to run while that still exists.
    const UpgradeCompleteEvent& _event;
};

}  // namespace client::benefit
