#pragma once
#include <memory>
#include <vector>

#include "rigwork/Construction.h"

namespace rigwork {

class Event;

// A row of a command map: the command's class, how it is built, and the event's class, under which it is given.
struct CommandMapping {
    const Key* command;
    Maker make;
    const Key* event;
    const void* (*eventAs)(const Event&);
    bool isMapped = true;  // may end while its event is being answered
};
using CommandMappings = std::vector<std::shared_ptr<CommandMapping>>;

// Runs the commands that a command map has found for an event.
class ICommandExecutor {
public:
    virtual ~ICommandExecutor() = default;
    virtual void executeCommand(const CommandMapping& mapping, const Event& event) = 0;
    virtual void executeCommands(const CommandMappings& mappings, const Event& event) = 0;
};

// Where the command maps take their executors from when it is mapped in the injector.
class ICommandExecutorFactory {
public:
    virtual ~ICommandExecutorFactory() = default;
    virtual std::unique_ptr<ICommandExecutor> produce(Injector& injector) = 0;
};

class CommandExecutor : public ICommandExecutor {
public:
    explicit CommandExecutor(Injector& injector) : _injector(injector) {}

    void executeCommand(const CommandMapping& mapping, const Event& event) override;
    void executeCommands(const CommandMappings& mappings, const Event& event) override;

private:
    Injector& _injector;
};

}  // namespace rigwork
