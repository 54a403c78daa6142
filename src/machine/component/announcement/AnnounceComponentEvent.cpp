/*
 * Joins the event's type and the class name of its dialog, which must not be null, into one
 * trigger name.
 */
#include "machine/component/announcement/AnnounceComponentEvent.h"

#include "base/ClassName.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceBaseDialog.h"

namespace machine::component::announcement {

std::string AnnounceComponentEvent::triggerId() const {
    // Through a reference to a polymorphic object, typeid yields the derived class, not the base.
    const AnnounceBaseDialog& dialog = *annouceDialog;
    return std::string(type()) + "_" + base::shortClassName(typeid(dialog));
}

}  // namespace machine::component::announcement
