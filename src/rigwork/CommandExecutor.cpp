#include "rigwork/CommandExecutor.h"

#include "rigwork/Command.h"
#include "rigwork/Event.h"
#include "rigwork/Injector.h"

namespace rigwork {

void CommandExecutor::executeCommand(const CommandMapping& mapping, const Event& event) {
    const Construction::Given given[] = {
        {mapping.event, const_cast<void*>(mapping.eventAs(event))},
        {&keyOf<Event>(), const_cast<Event*>(&event)},
    };
    std::static_pointer_cast<Command>(_injector.build(*mapping.command, mapping.make, given))->execute();
}

void CommandExecutor::executeCommands(const CommandMappings& mappings, const Event& event) {
    for (const auto& mapping : mappings) {
        if (mapping->isMapped) executeCommand(*mapping, event);
    }
}

}  // namespace rigwork
