/*
 * Gathers the ids of the rows that concern a text and has the base class watch them for it.
 */
#pragma once
#include "main/theming/AbstractAutoStyler.h"
#include "main/theming/texts/IThemeTextFactory.h"
#include "zel/ui/text/ITextAutoStyler.h"

namespace client::theming::texts {

// Keeps a text styled while its sheets are being edited.
class TextAutoStyler : public AbstractAutoStyler<IText>, public zel::ui::text::ITextAutoStyler {
public:
    using AbstractAutoStyler::AbstractAutoStyler;

    void beginStyling(const std::shared_ptr<IText>& target, const TextLook& look) {
        // Keeps the order of TextLook, general to specific: the mode, the mode in its contexts,
        // then the text's own id.
        const StyleIds ids = StyleIds{look.mode} + look.contexts.qualify(look.mode) + StyleIds{look.id};
        watch(target, ids, *target->getUI()->getDisplay(), "Text");
    }

    // Serves callers that hold only the interface. Without the qualified name it would call itself
    // without end.
    void stopStyling() override { AbstractAutoStyler::stopStyling(); }
};

}  // namespace client::theming::texts
