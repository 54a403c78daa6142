/*
 * Reports the collected amount to the server and stays alive until the answer comes. A successful
 * reply passes quest achievements on to the stickers and is followed by CLOSED; a failure is
 * logged. Both ways end by releasing the command.
 */
#pragma once
#include "Vocabulary.h"
#include "main/doubleyourwin/events/DoubleYourWinDialogEvent.h"
#include "main/doubleyourwin/services/DoubleYourWinService.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/stickers/events/AStickerEvent.h"
#include "rigwork/Context.h"

namespace client::doubleyourwin::commands {

// Ends the gamble on the server.
class DoubleYourWinDialogClosedCommand : public Command {
public:
    DoubleYourWinDialogClosedCommand(const events::DoubleYourWinDialogEvent& event,
                                     services::DoubleYourWinService& service, Context& context,
                                     EventDispatcher& eventBus)
        : _event(event), _service(service), _context(context), _eventBus(eventBus) {}

    void execute() override {
        // The answer comes after execute() has returned, so the command must be detained before
        // the request goes out; otherwise the handlers could be called on an object that is gone.
        // Each detain needs its one release, which closedH and failedH both give.
        _context.detain(*this);
        // The event is read here, before the wait, and neither handler uses it later.
        _service.closeDoubleYourWin(_event.collectAmount)
            .then(this, &DoubleYourWinDialogClosedCommand::closedH)
            .otherwise(this, &DoubleYourWinDialogClosedCommand::failedH);
    }

private:
    void closedH(const Value& reply) {
        using shop::events::ShopStickersDataEvent;
        using stickers::events::AStickerEvent;
        const Value& achievements = reply["questAchievements"];
        if (!achievements.isMissing()) {
            _eventBus.dispatchEvent(AStickerEvent(AStickerEvent::UPDATE_MODEL, achievements));
            // One that is complete has come to his stickers.
            _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::REQUEST_UPDATE));
        } else {
            Log::debug(this, "No questAchievements element in the spinrequest");
        }
        // Sent with or without achievements, but only after a successful reply. Its collectAmount
        // is the default 0, not the amount collected.
        _eventBus.dispatchEvent(events::DoubleYourWinDialogEvent(events::DoubleYourWinDialogEvent::CLOSED));
        _context.release(*this);
    }

    void failedH(const Value& error) {
        Log::debug(this, "closeDoubleYourWin failed", error);
        _context.release(*this);
    }

    const events::DoubleYourWinDialogEvent& _event;
    services::DoubleYourWinService& _service;
    Context& _context;
    EventDispatcher& _eventBus;
};

}  // namespace client::doubleyourwin::commands
