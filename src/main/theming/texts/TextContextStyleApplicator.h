#pragma once
#include "main/theming/texts/ITextContextStyleApplicator.h"
#include "main/theming/texts/ITextStyleApplicator.h"

namespace client::theming::texts {

// Applies the rows that a text's contexts have for its mode.
class TextContextStyleApplicator : public ITextContextStyleApplicator {
public:
    explicit TextContextStyleApplicator(const ITextStyleApplicator& applicator) : _applicator(applicator) {}

    void overrideTextStyleForContext(IText& text, const StyleContexts& contexts, std::string_view mode) const override {
        for (const std::string& id : contexts.qualify(mode)) _applicator.applyStyle(text, id);
    }

private:
    const ITextStyleApplicator& _applicator;
};

}  // namespace client::theming::texts
