/*
 * Copies the bought package's id out of the game server's reply, with the session's `fid`, into
 * the purchase model. The command holds references only, so event and model have to outlive its
 * execution.
 */
#pragma once
#include "main/Core.h"
#include "main/common/purchasing/PurchaseModel.h"
#include "main/common/purchasing/events/PurchaseEvent.h"
#include "main/data/Record.h"

namespace client::common::purchasing::commands {

// Keeps in mind what was bought, and in which session.
class PurchaseCompleteCommand : public Command {
public:
    PurchaseCompleteCommand(const events::PurchaseEvent& event, PurchaseModel& model) : _event(event), _model(model) {}

    void execute() override {
        _model.setLastPurchase(data::toInt(Core::bootVars["fid"]), _event.response["item"]["sku"].text());
    }

private:
    const events::PurchaseEvent& _event;
    PurchaseModel& _model;
};

}  // namespace client::common::purchasing::commands
