/*
 * Reads the "doubleYourWin" setting and initialises the DoubleYourWinModel with it: whether the
 * gamble is enabled, the earlier cards and the greatest number of iterations.
 */
#pragma once
#include "Vocabulary.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/data/Record.h"
#include "main/doubleyourwin/helpers/ClientServerCardIdConverter.h"
#include "main/doubleyourwin/models/DoubleYourWinModel.h"

namespace client::doubleyourwin::commands {

// Takes the gamble's rules and the player's last cards from the start-up configuration.
class DoubleYourProcessBootvarsCommand : public Command {
public:
    DoubleYourProcessBootvarsCommand(const common::bootvars::BootvarsEvent& event, models::DoubleYourWinModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        const Value& rules = _event.setting("doubleYourWin");
        // Without the setting init() isn't called, so the model keeps the state it had.
        if (rules.isMissing()) return;
        // Letters that fit no card are dropped: "c", "x", "h" becomes club and heart, in that
        // order.
        _model.init(rules["isEnabled"].toBool(),
                    helpers::ClientServerCardIdConverter::convertAllServerIdsToClientIds(rules["previousCards"]),
                    data::toInt(rules["maxIterations"]));
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    models::DoubleYourWinModel& _model;
};

}  // namespace client::doubleyourwin::commands
