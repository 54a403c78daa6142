#pragma once
#include "machine/IMachineComponent.h"

namespace machine {

// The components of the open machine, in the order in which they were made and are ticked.
class ComponentManager {
public:
    using Components = std::vector<IMachineComponent*>;

    void registerComponent(IMachineComponent& component);

    // The components that are named come first; all others follow in their usual order.
    void loadResources(MachineResources& resources, const Components& first);
    void initialise(const Components& first);

    template <class T>
    std::vector<T*> getComponents() const {
        std::vector<T*> found;
        for (IMachineComponent* component : _components) {
            if (auto* typed = dynamic_cast<T*>(component)) found.push_back(typed);
        }
        return found;
    }
    template <class T>
    T& getComponent() const {
        const std::vector<T*> found = getComponents<T>();
        if (found.empty()) notFound(typeid(T));
        return *found.front();
    }

    void tick(double dt);
    void destroy();  // also in the middle of a tick

private:
    [[noreturn]] static void notFound(const std::type_info& type);
    Components startingWith(Components first) const;

    Components _components;
    std::vector<IMachineComponentTickable*> _tickables;
    bool _isDestroyed = false;
};

}  // namespace machine
