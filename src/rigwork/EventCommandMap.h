#pragma once
#include <memory>
#include <string_view>
#include <unordered_map>

#include "rigwork/Command.h"
#include "rigwork/CommandExecutor.h"
#include "rigwork/EventDispatcher.h"

namespace rigwork {

// Which commands answer which event of one event source. For each dispatch every row's command is made anew and runs
// once, in the order of the rows, inside the dispatch; what a command dispatches is answered before it goes on. A
// command mapped twice to one type is one row.
class EventCommandMap : public base::Object {
public:
    EventCommandMap(Injector& injector, EventDispatcher& dispatcher);
    ~EventCommandMap() override;

    template <std::derived_from<Command> C, class E>
    void map(EventType<E> type) {
        map(type.name, {&keyOf<C>(), &make<Command, C>, &keyOf<E>(),
                        [](const Event& event) -> const void* { return &rigwork::eventAs<E>(event); }});
    }
    template <std::derived_from<Command> C, class E>
    void unmap(EventType<E> type) {
        unmap(type.name, keyOf<C>());
    }

    std::vector<std::string> unmetNeeds() const;  // as Injector::unmetNeeds(), of every row

private:
    void map(std::string_view type, const CommandMapping& mapping);
    void unmap(std::string_view type, const Key& command);
    void eventH(const Event& event);

    Injector& _injector;
    EventDispatcher& _dispatcher;
    std::unique_ptr<ICommandExecutor> _executor;
    // Never changed in place: an event may be on its way through the old list.
    std::unordered_map<std::string_view, std::shared_ptr<const CommandMappings>> _rows;
};

}  // namespace rigwork
