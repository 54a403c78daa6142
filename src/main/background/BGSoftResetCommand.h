#pragma once
#include "Vocabulary.h"
#include "main/background/BgAnimationModel.h"

namespace client::background {

// The background of the next session has yet to be told to play.
class BGSoftResetCommand : public Command {
public:
    explicit BGSoftResetCommand(BgAnimationModel& model) : _model(model) {}

    void execute() override { _model.isPlaying(false); }

private:
    BgAnimationModel& _model;
};

}  // namespace client::background
