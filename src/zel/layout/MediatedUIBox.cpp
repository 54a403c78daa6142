/*
 * Announces the box on the host's event bus, once before it is displayed and once when its
 * mediators are to end, so that listeners there can act on it.
 */
#include "zel/layout/MediatedUIBox.h"

#include "rigwork/EventDispatcher.h"
#include "zel/Host.h"
#include "zel/layout/core/UIObjectEvent.h"

namespace zel::layout {

using core::UIObjectEvent;

MediatedUIBox::MediatedUIBox(Container container, std::string id) : UIBox(std::move(container), std::move(id)) {
    UIBox::listenForAddedSignal();
}

void MediatedUIBox::addDisplay(gpustage::s2d::Container2d& container, int index) {
    // Remembered before the dispatch, since a listener may change _parent while it runs.
    const core::UIGroup* const parent = _parent;
    Host::eventBus().dispatchEvent(UIObjectEvent(UIObjectEvent::MEDIATE, *this, *this));
    // A mediator may have taken the box away again.
    if (_parent == parent) UIBox::addDisplay(container, index);
}

void MediatedUIBox::destroy() {
    Host::eventBus().dispatchEvent(UIObjectEvent(UIObjectEvent::UNMEDIATE, *this, *this));
}

}  // namespace zel::layout
