/*
 * Carries the stage, settings, error manager and dialog engine to the start-up step that works on
 * them by reference.
 */
#pragma once
#include "Vocabulary.h"
#include "main/common/errorhandling/ErrorManager.h"

namespace client::app::commands {

// The first command of all.
class AppPreInitCommand : public Command {
public:
    AppPreInitCommand(platform::window::NativeStage& stage, settings::AppSettings& settings, ErrorManager& errors,
                      CHDialogEngine& dialogEngine)
        : _stage(stage), _settings(settings), _errors(errors), _dialogEngine(dialogEngine) {}

    void execute() override;

private:
    platform::window::NativeStage& _stage;
    // Core::settings points at this object once execute() has run, so it must outlive the command.
    settings::AppSettings& _settings;
    ErrorManager& _errors;
    CHDialogEngine& _dialogEngine;
};

}  // namespace client::app::commands
