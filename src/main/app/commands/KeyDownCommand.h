#pragma once
#include "Vocabulary.h"

namespace client::app::commands {

// The device's keys: one goes back, and one shows staff their menu.
class KeyDownCommand : public Command {
public:
    using KeyboardEvent = zel::rigwork::extensions::nativecommandmap::KeyboardEvent;

    explicit KeyDownCommand(const KeyboardEvent& event) : _event(event) {}

    void execute() override;

private:
    const KeyboardEvent& _event;
};

}  // namespace client::app::commands
