/*
 * Turns a button's classes, mode, types and contexts into an ordered list of ids and applies each
 * in turn, so that later ids win.
 */
#include "main/theming/buttons/ButtonContextStyleApplicator.h"

namespace client::theming::buttons {

void ButtonContextStyleApplicator::overrideButtonStyleForContext(IButton& button, const ButtonLook& look) const {
    for (const std::string& id : getStyleClasses(button, look)) _applicator.applyStyle(button, id);
}

StyleIds ButtonContextStyleApplicator::getStyleClasses(const IButton& button, const ButtonLook& look) const {
    const StyleIds classesAndMode = button.getStyleClasses() + StyleIds{look.mode};
    StyleIds ids = classesAndMode + look.types;
    for (const std::string& context : look.contexts) {
        for (const std::string& type : look.types) ids.push_back(StyleIds::join(context, type));
        std::string run = context;
        // The run grows by one link each time: class A, mode M, type T and context C give A, M, T,
        // C-T, C-A, C-A-M.
        for (const std::string& link : classesAndMode) ids.push_back(run = StyleIds::join(run, link));
    }
    return ids;
}

}  // namespace client::theming::buttons
