/*
 * Takes the results under "doubleYourWin" out of a spin's reply and stores them in the model, from
 * which GambleWinningsCommand later draws one per pick.
 */
#pragma once
#include "Vocabulary.h"
#include "main/common/spins/SpinRequestEvent.h"
#include "main/doubleyourwin/models/DoubleYourWinModel.h"

namespace client::doubleyourwin::commands {

// Keeps the gamble that a spin's reply offers.
class DoubleYourWinSpinRequestReturnedCommand : public Command {
public:
    DoubleYourWinSpinRequestReturnedCommand(const SpinRequestEvent& event, models::DoubleYourWinModel& model)
        : _event(event), _model(model) {}

    // Runs without a condition: what a reply without an offer means is left to setResults().
    void execute() override { _model.setResults(_event.result["doubleYourWin"]["results"]); }

private:
    const SpinRequestEvent& _event;
    models::DoubleYourWinModel& _model;
};

}  // namespace client::doubleyourwin::commands
