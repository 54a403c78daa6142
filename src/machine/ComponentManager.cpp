/*
 * Keeps a machine's components in the order of registration and leads them through loading,
 * initialising, ticking and destroying. Those that tick also stand in a second list, filled on
 * registration, so tick() needs no casts. It stores bare pointers and deletes none, so the
 * components must outlive their use here.
 */
#include "machine/ComponentManager.h"

#include "base/ClassName.h"

namespace machine {

void ComponentManager::registerComponent(IMachineComponent& component) {
    _components.push_back(&component);
    if (auto* tickable = dynamic_cast<IMachineComponentTickable*>(&component)) _tickables.push_back(tickable);
}

ComponentManager::Components ComponentManager::startingWith(Components first) const {
    // Searches a copy, because appending to first can reallocate it during the search.
    std::ranges::copy_if(_components, std::back_inserter(first), [named = first](IMachineComponent* component) {
        return std::ranges::find(named, component) == named.end();
    });
    return first;
}

void ComponentManager::loadResources(MachineResources& resources, const Components& first) {
    for (IMachineComponent* component : startingWith(first)) component->loadResources(resources);
}

void ComponentManager::initialise(const Components& first) {
    for (IMachineComponent* component : startingWith(first)) component->initialise();
}

void ComponentManager::tick(double dt) {
    // Goes by index, so a component registered during a tick cannot invalidate the loop.
    for (std::size_t i = 0; i < _tickables.size() && !_isDestroyed; ++i) _tickables[i]->tick(dt);
}

void ComponentManager::destroy() {
    // Set before the loop, so that a nested call returns at once.
    if (std::exchange(_isDestroyed, true)) return;
    for (IMachineComponent* component : _components) {
        component->destroy();
        component->endConnections();
    }
}

void ComponentManager::notFound(const std::type_info& type) {
    throw base::Error("Machine component of type '" + base::className(type) + "' not found.");
}

}  // namespace machine
