#pragma once
#include "Vocabulary.h"
#include "main/loading/models/AppStartLoadModel.h"

namespace client::loading::commands {

// The next start does not wait for what the last one was loading.
class AppStartSoftResetCommand : public Command {
public:
    explicit AppStartSoftResetCommand(models::AppStartLoadModel& model) : _model(model) {}

    void execute() override { _model.destroy(); }

private:
    models::AppStartLoadModel& _model;
};

}  // namespace client::loading::commands
