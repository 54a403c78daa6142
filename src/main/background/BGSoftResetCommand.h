#pragma once
#include "main/background/BgAnimationModel.h"
#include "rigwork/Command.h"

namespace client::background {

// The background of the next session has yet to be told to play.
class BGSoftResetCommand : public rigwork::Command {
public:
    explicit BGSoftResetCommand(BgAnimationModel& model) : _model(model) {}

    void execute() override { _model.isPlaying(false); }

private:
    BgAnimationModel& _model;
};

}  // namespace client::background
