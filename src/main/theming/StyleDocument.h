#pragma once
#include "Vocabulary.h"
#include "zel/styling/StyleSheet.h"
#include "zel/styling/StyleSheetXMLDeserializer.h"

namespace client::theming {

// A style sheet with its text, and with what its rows say about the parts of a button:
//
//     <element id="OK" width="120"><background id="EARN"/><label id="label" fontSize="24"/></element>
class StyleDocument {
public:
    using Element = zel::styling::StyleSheetElement;

    // A text that is no style sheet is an Error.
    StyleDocument(const zel::styling::StyleSheetXMLDeserializer& deserializer, std::string text, std::string name);

    const std::string& text() const { return _text; }
    // Both are null where the sheet says nothing.
    const Element* element(std::string_view id) const { return _sheet.getElementByID(id); }
    const Element* part(std::string_view id, std::string_view node) const;

private:
    using Parts = std::map<std::string, Element, std::less<>>;  // by the name of their node

    std::string _text;
    zel::styling::StyleSheet _sheet;
    std::map<std::string, Parts, std::less<>> _parts;
};

}  // namespace client::theming
