#include "rigwork/EventCommandMap.h"

#include <algorithm>

#include "rigwork/Injector.h"

namespace rigwork {

EventCommandMap::EventCommandMap(Injector& injector, EventDispatcher& dispatcher)
    : _injector(injector), _dispatcher(dispatcher) {}

EventCommandMap::~EventCommandMap() = default;

void EventCommandMap::map(std::string_view type, const CommandMapping& mapping) {
    type = keepEventName(type);
    auto& rows = _rows[type];
    const auto isSame = [&](const auto& row) { return row->command == mapping.command; };
    if (rows && std::any_of(rows->begin(), rows->end(), isSame)) return;
    auto longer = rows ? std::make_shared<CommandMappings>(*rows) : std::make_shared<CommandMappings>();
    longer->push_back(std::make_shared<CommandMapping>(mapping));
    rows = std::move(longer);
    _dispatcher.add(EventType<Event>{type}, this, &EventCommandMap::eventH);
}

void EventCommandMap::unmap(std::string_view type, const Key& command) {
    const auto found = _rows.find(type);
    if (found == _rows.end()) return;
    auto shorter = std::make_shared<CommandMappings>();
    for (const auto& row : *found->second) {
        if (row->command == &command) {
            row->isMapped = false;
        } else {
            shorter->push_back(row);
        }
    }
    if (shorter->empty()) {
        _dispatcher.remove(EventType<Event>{type}, this, &EventCommandMap::eventH);
        _rows.erase(found);
    } else {
        found->second = std::move(shorter);
    }
}

std::vector<std::string> EventCommandMap::unmetNeeds() const {
    std::vector<std::string> unmet;
    for (const auto& [type, rows] : _rows) {
        for (const auto& row : *rows) {
            _injector.checkNeeds(*row->command, row->make, {row->event, &keyOf<Event>()}, unmet);
        }
    }
    return unmet;
}

void EventCommandMap::eventH(const Event& event) {
    const auto found = _rows.find(event.type());
    if (found == _rows.end()) return;
    const std::shared_ptr<const CommandMappings> rows = found->second;
    if (!_executor) {
        _executor = _injector.hasMapping<ICommandExecutorFactory>()
                        ? _injector.getInstance<ICommandExecutorFactory>().produce(_injector)
                        : std::make_unique<CommandExecutor>(_injector);
    }
    if (rows->size() == 1) {
        _executor->executeCommand(*rows->front(), event);
    } else {
        _executor->executeCommands(*rows, event);
    }
}

}  // namespace rigwork
