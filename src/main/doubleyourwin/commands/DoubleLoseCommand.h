#pragma once
#include "Vocabulary.h"
#include "machine/IMachine.h"
#include "machine/component/linecycle/LineCycleComponent.h"

namespace client::doubleyourwin::commands {

// Lets the machine go on after a lost gamble, without the lines of the win that is gone.
class DoubleLoseCommand : public Command {
public:
    explicit DoubleLoseCommand(std::shared_ptr<IMachine> machine) : _machine(std::move(machine)) {}

    void execute() override {
        if (!_machine) return;
        _machine->getLineCycleComponent().pause(false);
        _machine->getLineCycleComponent().clearUI();
    }

private:
    const std::shared_ptr<IMachine> _machine;
};

}  // namespace client::doubleyourwin::commands
