#pragma once
#include "main/theming/AbstractStyleApplicator.h"
#include "main/theming/texts/ITextStyleApplicator.h"
#include "zel/styling/IStyleSheetApplicator.h"

namespace client::theming::texts {

// Applies rows of the sheets of text styles, and tells a row's font and colour.
class TextStyleApplicator : public AbstractStyleApplicator<ITextStyleApplicator> {
public:
    TextStyleApplicator(const Deserializer& deserializer, const zel::styling::IStyleSheetApplicator& applicator)
        : AbstractStyleApplicator(deserializer, "textStyles.xml", "globalTextStyles.xml"), _applicator(applicator) {}

    void applyStyleFromStyleSheet(IText& text, std::string_view id, const StyleDocument& sheet) const override;
    std::optional<std::string> getFontFromStyleSheetElement(std::string_view id) const override;
    std::optional<std::uint32_t> getColorFromStyleSheetElement(std::string_view id) const override;

    // For developers: the sheets as they were read.
    const std::string& getGlobalTextStyles() const { return _globalStyleSheet.text(); }
    const std::string& getThemeTextStyles() const { return _themeStyleSheet.text(); }

private:
    const Value* attribute(std::string_view id, const char* name) const;

    const zel::styling::IStyleSheetApplicator& _applicator;
};

}  // namespace client::theming::texts
