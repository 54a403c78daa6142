/*
 * Styles an object by an id and its variants in the given contexts, and makes stylers that
 * remember what they have styled.
 */
#include "main/theming/objects/UIObjectAutoStylerFactory.h"

#include "main/theming/objects/UIObjectAutoStyler.h"

namespace client::theming::objects {

void UIObjectAutoStylerFactory::produceAndStyleByContext(UIObject& target, std::string_view id,
                                                         const StyleContexts& contexts) const {
    // Goes first so that a context's row can override it.
    produceAndStyle(target, id);
    for (const std::string& qualified : contexts.qualify(id)) produceAndStyle(target, qualified);
}

// Defined here because the header only declares the styler's type, and creating one needs the full
// class.
std::shared_ptr<UIObjectAutoStyler> UIObjectAutoStylerFactory::produce() const {
    return create<UIObjectAutoStyler>(_watcherFactory, _applicator);
}

}  // namespace client::theming::objects
