#pragma once
#include "main/theming/IStyleApplicator.h"

namespace client::theming::texts {

// Styles texts, and tells what the row of one id says, whatever the mode and the contexts.
class ITextStyleApplicator : public IStyleApplicator<IText> {
public:
    virtual std::optional<std::string> getFontFromStyleSheetElement(std::string_view id) const = 0;
    virtual std::optional<std::uint32_t> getColorFromStyleSheetElement(std::string_view id) const = 0;
};

}  // namespace client::theming::texts
