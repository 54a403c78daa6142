/*
 * Follows layout objects in and out of the tree through four events on the bus. For an added or
 * removed object it first lists the whole subtree, with the panels that objects display, and then
 * mediates or unmediates step by step. Before each step it compares the object's present root with
 * that of the event's group, since mediators run by an earlier step may have moved it. The two
 * direct requests, MEDIATE and UNMEDIATE, skip both the listing and the comparison.
 */
#include "zel/rigwork/extensions/mediation/UIObjectMediationManager.h"

#include <memory>
#include <vector>

#include "rigwork/EventDispatcher.h"
#include "rigwork/MediatorMap.h"
#include "zel/layout/core/UIGroup.h"
#include "zel/layout/core/UIObjectEvent.h"
#include "zel/rigwork/extensions/mediation/IBasePanelUI.h"

namespace zel::rigwork::extensions::mediation {

using layout::core::UIGroup;
using layout::core::UIObject;
using layout::core::UIObjectEvent;

namespace {

// An object or, in its place, the panel that it displays.
struct Step {
    // Keeps the object alive until the walk is over, even if a mediator drops it from the tree
    // meanwhile.
    std::shared_ptr<UIObject> object;
    // Points into the same object and so is valid as long as the step; null means that the step
    // stands for the object itself.
    IBasePanelUI* panelUI;

    ::rigwork::View& view() const {
        if (panelUI) return panelUI->getBasePanel();
        return *object;
    }
};
using Steps = std::vector<Step>;

void addPanel(Steps& steps, const std::shared_ptr<UIObject>& object) {
    if (auto* panelUI = dynamic_cast<IBasePanelUI*>(object.get())) steps.push_back({object, panelUI});
}

// Goes depth first: a child, its panel, then its own children. If A holds B and C, and A and B
// have panels, stepsOf gives A, B, B's panel, B's children, C, C's children and A's panel.
void addChildren(Steps& steps, const UIObject& object) {
    const auto* group = dynamic_cast<const UIGroup*>(&object);
    if (!group) return;
    for (const auto& child : group->childList()) {
        steps.push_back({child, nullptr});
        addPanel(steps, child);
        addChildren(steps, *child);
    }
}

// The order in which a subtree comes and goes. The panel of its top object is the last.
Steps stepsOf(UIObject& top) {
    const auto object = base::sharedFrom(&top);
    Steps steps{{object, nullptr}};
    addChildren(steps, top);
    addPanel(steps, object);
    return steps;
}

// An object without a parent is its own root.
const UIObject* rootOf(const UIObject& object) {
    const UIObject* root = &object;
    while (root->getParent()) root = root->getParent();
    return root;
}

}  // namespace

void UIObjectMediationManager::beginListening() {
    _eventBus.add(UIObjectEvent::ADDED, this, &UIObjectMediationManager::addedH);
    _eventBus.add(UIObjectEvent::MEDIATE, this, &UIObjectMediationManager::mediateH);
    _eventBus.add(UIObjectEvent::UNMEDIATE, this, &UIObjectMediationManager::unmediateH);
    _eventBus.add(UIObjectEvent::REMOVED, this, &UIObjectMediationManager::removedH);
}

void UIObjectMediationManager::stopListening() {
    _eventBus.remove(UIObjectEvent::ADDED, this, &UIObjectMediationManager::addedH);
    _eventBus.remove(UIObjectEvent::MEDIATE, this, &UIObjectMediationManager::mediateH);
    _eventBus.remove(UIObjectEvent::UNMEDIATE, this, &UIObjectMediationManager::unmediateH);
    _eventBus.remove(UIObjectEvent::REMOVED, this, &UIObjectMediationManager::removedH);
}

void UIObjectMediationManager::addedH(const UIObjectEvent& event) {
    // The root is taken once, before a mediator can move the group, so that all steps are measured
    // against the same tree.
    const UIObject* const root = rootOf(event.toGrp);
    for (const Step& step : stepsOf(event.object)) {
        if (rootOf(*step.object) == root) _mediatorMap.mediate(step.view());
    }
}

void UIObjectMediationManager::removedH(const UIObjectEvent& event) {
    const UIObject* const root = rootOf(event.toGrp);
    for (const Step& step : stepsOf(event.object)) {
        // An object that has the group's root again was put back by an earlier step and is passed
        // over.
        if (rootOf(*step.object) != root) _mediatorMap.unmediate(step.view());
    }
}

// Concerns the named object alone; its children and its panel are left as they are.
void UIObjectMediationManager::mediateH(const UIObjectEvent& event) {
    _mediatorMap.mediate(event.object);
}

void UIObjectMediationManager::unmediateH(const UIObjectEvent& event) {
    _mediatorMap.unmediate(event.object);
}

}  // namespace zel::rigwork::extensions::mediation
