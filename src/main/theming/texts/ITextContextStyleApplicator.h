#pragma once
#include "Vocabulary.h"
#include "main/theming/StyleIds.h"

namespace client::theming::texts {

// Gives a text the variants of its mode in each of the contexts, as they are listed.
class ITextContextStyleApplicator {
public:
    virtual ~ITextContextStyleApplicator() = default;

    virtual void overrideTextStyleForContext(IText& text, const StyleContexts& contexts,
                                             std::string_view mode) const = 0;
};

}  // namespace client::theming::texts
