#include "rigwork/Context.h"

#include <algorithm>
#include <utility>

#include "base/Error.h"
#include "base/Gate.h"
#include "rigwork/EventCommandMap.h"
#include "rigwork/EventDispatcher.h"
#include "rigwork/MediatorMap.h"

namespace rigwork {

Context::Context() {
    _injector.mapValue(*this);
    _injector.mapValue(_logManager);
    _injector.mapSingleton<EventDispatcher>();
    _injector.mapSingleton<EventCommandMap>();
    _injector.mapSingleton<MediatorMap>();
}

Context::~Context() {
    for (const auto& hook : _beforeDestroying) hook();
    releaseAll();
    _injector.teardown();
}

Context& Context::configure(std::function<void()> config) {
    if (_isInitialized) {
        config();
    } else {
        _configs.push_back(std::move(config));
    }
    return *this;
}

Context& Context::configure(IContextView& view) {
    if (_isInitialized) throw base::Error("The context has its view already");
    _injector.mapValue(view);
    // A configuration may add further ones.
    for (std::size_t i = 0; i < _configs.size(); ++i) std::exchange(_configs[i], nullptr)();
    _configs.clear();
    _isInitialized = true;
    for (const auto& hook : _afterInitializing) hook();
    return *this;
}

void Context::detain(base::Object& object) {
    auto held = object.shared_from_this();
    if (std::find(_detained.begin(), _detained.end(), held) == _detained.end()) _detained.push_back(std::move(held));
}

void Context::release(base::Object& object) {
    const auto found =
        std::find_if(_detained.begin(), _detained.end(), [&](const auto& held) { return held.get() == &object; });
    if (found == _detained.end()) return;
    const std::shared_ptr<base::Object> released = std::move(*found);
    _detained.erase(found);
    released->endConnections();
    base::Gate::keep(released);  // it is in a call of its own
}

void Context::releaseAll() {
    while (!_detained.empty()) release(*_detained.back());
}

}  // namespace rigwork
