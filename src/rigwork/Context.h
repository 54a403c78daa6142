#pragma once
#include <concepts>
#include <functional>
#include <memory>
#include <vector>

#include "base/Object.h"
#include "rigwork/Injector.h"
#include "rigwork/LogManager.h"

namespace platform::window {
class NativeStage;
}

namespace rigwork {

class Context;

// Adds something to a context, at once; what has to wait for the configurations it does in a hook of the context.
class IExtension {
public:
    virtual ~IExtension() = default;
    virtual void extend(Context& context) = 0;
};

// Wires a part of the application. It is built by the injector when the context initialises.
class IConfig {
public:
    virtual ~IConfig() = default;
    virtual void configure() = 0;
};

// The application's first object, which everything that it shows hangs on.
class IContextView {
public:
    virtual ~IContextView() = default;
    virtual platform::window::NativeStage& stage() = 0;
};

// The frame that an application is composed in: an injector, an event bus, a command map and a mediator map, which the
// injector hands out (EventDispatcher, EventCommandMap, MediatorMap), and a log manager. It initialises when it gets
// its view: the configurations run in the order in which they were added, then the extensions' hooks.
class Context {
public:
    Context();
    Context(const Context&) = delete;
    Context& operator=(const Context&) = delete;
    ~Context();

    Injector& injector() { return _injector; }
    LogManager& logManager() { return _logManager; }

    template <std::derived_from<IExtension> E>
    Context& install() {
        E().extend(*this);
        return *this;
    }
    template <std::derived_from<IConfig> C>
    Context& configure() {
        return configure([this] { _injector.instantiateUnmapped<C>()->configure(); });
    }
    Context& configure(IContextView& view);

    void afterInitializing(std::function<void()> hook) { _afterInitializing.push_back(std::move(hook)); }
    void beforeDestroying(std::function<void()> hook) { _beforeDestroying.push_back(std::move(hook)); }

    // Holds a command that works on after execute(), until it releases itself or a restart releases them all. From then
    // on it hears nothing.
    void detain(base::Object& object);
    void release(base::Object& object);
    void releaseAll();

private:
    Context& configure(std::function<void()> config);

    LogManager _logManager;
    Injector _injector;
    std::vector<std::function<void()>> _configs;
    std::vector<std::function<void()>> _afterInitializing;
    std::vector<std::function<void()>> _beforeDestroying;
    std::vector<std::shared_ptr<base::Object>> _detained;
    bool _isInitialized = false;
};

}  // namespace rigwork
