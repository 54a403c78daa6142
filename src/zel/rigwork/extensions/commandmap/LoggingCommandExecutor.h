#pragma once
#include "rigwork/CommandExecutor.h"

namespace zel::rigwork::extensions::commandmap {

// Logs every command that is about to run, with the event that it answers; of several for one event it logs all before
// the first runs.
class LoggingCommandExecutor : public ::rigwork::ICommandExecutor {
public:
    explicit LoggingCommandExecutor(::rigwork::Injector& injector) : _inner(injector) {}

    void executeCommand(const ::rigwork::CommandMapping& mapping, const ::rigwork::Event& event) override;
    void executeCommands(const ::rigwork::CommandMappings& mappings, const ::rigwork::Event& event) override;

private:
    void log(const ::rigwork::CommandMapping& mapping, const ::rigwork::Event& event) const;

    ::rigwork::CommandExecutor _inner;
};

}  // namespace zel::rigwork::extensions::commandmap
