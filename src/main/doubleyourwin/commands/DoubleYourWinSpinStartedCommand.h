#pragma once
#include "Vocabulary.h"
#include "main/doubleyourwin/models/DoubleYourWinModel.h"

namespace client::doubleyourwin::commands {

// The next spin ends the last one's offer.
class DoubleYourWinSpinStartedCommand : public Command {
public:
    explicit DoubleYourWinSpinStartedCommand(models::DoubleYourWinModel& model) : _model(model) {}

    void execute() override { _model.spinStarted(); }

private:
    models::DoubleYourWinModel& _model;
};

}  // namespace client::doubleyourwin::commands
