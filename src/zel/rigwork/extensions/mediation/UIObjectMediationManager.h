#pragma once
#include "base/Object.h"

namespace rigwork {
class EventDispatcher;
class MediatorMap;
}  // namespace rigwork
namespace zel::layout::core {
class UIObject;
class UIObjectEvent;
}  // namespace zel::layout::core

namespace zel::rigwork::extensions::mediation {

// Gives layout objects and their panels their mediators when they come to the application's tree, and ends these when
// they leave it, as the notices on the event bus tell. Mediators may rearrange the tree while they start and end: what
// has left it meanwhile gets none, and what has come back keeps its own.
class UIObjectMediationManager : public base::Object {
public:
    UIObjectMediationManager(::rigwork::EventDispatcher& eventBus, ::rigwork::MediatorMap& mediatorMap)
        : _eventBus(eventBus), _mediatorMap(mediatorMap) {}

    void beginListening();
    void stopListening();

private:
    void addedH(const layout::core::UIObjectEvent& event);
    void removedH(const layout::core::UIObjectEvent& event);
    void mediateH(const layout::core::UIObjectEvent& event);
    void unmediateH(const layout::core::UIObjectEvent& event);

    ::rigwork::EventDispatcher& _eventBus;
    ::rigwork::MediatorMap& _mediatorMap;
};

}  // namespace zel::rigwork::extensions::mediation
