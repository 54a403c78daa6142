#pragma once
#include "MainBase.h"
#include "Vocabulary.h"
#include "platform/window/NativeStage.h"

namespace client::app::commands {

// Hides the system's bars, which come back with its keyboard and its dialogs.
class AppFixMenuCommand : public Command {
public:
    explicit AppFixMenuCommand(MainBase& mainBase) : _mainBase(mainBase) {}

    void execute() override {
        _mainBase.stage().setImmersive();
        _mainBase.checkRotationH();
    }

private:
    MainBase& _mainBase;
};

}  // namespace client::app::commands
