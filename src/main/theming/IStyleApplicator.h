#pragma once
#include "Vocabulary.h"

namespace client::theming {

// Styles one family of things from its two sheets: the application's global one, and the product's, which wins.
template <class T>
class IStyleApplicator {
public:
    using Target = T;

    virtual ~IStyleApplicator() = default;

    // An id that neither sheet has changes nothing.
    virtual void applyStyle(Target& target, std::string_view id) const = 0;

    // For developers. A text that is no style sheet is an Error.
    virtual void applyDebugStyleFromFile(Target& target, std::string_view id, const std::string& sheetText,
                                         const std::string& fileName) const = 0;
    virtual std::string getGlobalStylesPath() const = 0;
    virtual std::string getThemeStylesPath() const = 0;
};

}  // namespace client::theming
