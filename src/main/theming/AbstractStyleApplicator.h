/*
 * Parses both sheets while the object is being built and afterwards applies them by id, the global
 * one before the theme one, so that the theme has the last word. Debug styling goes through the
 * same hook of the derived class, but with a document parsed from the given text for that call;
 * the stored sheets stay as they were read.
 */
#pragma once
#include "main/theming/IStyleApplicator.h"
#include "main/theming/StyleDocument.h"
#include "platform/files/Files.h"
#include "platform/files/Folders.h"

namespace client::theming {

// Reads a family's two sheets, once, from the folder "styles" of the application. A family says how one sheet reaches
// its things.
template <class Interface>
class AbstractStyleApplicator : public Interface {
public:
    using Target = typename Interface::Target;
    using Deserializer = zel::styling::StyleSheetXMLDeserializer;

    void applyStyle(Target& target, std::string_view id) const override {
        applyStyleFromStyleSheet(target, id, _globalStyleSheet);
        applyStyleFromStyleSheet(target, id, _themeStyleSheet);
    }

    void applyDebugStyleFromFile(Target& target, std::string_view id, const std::string& sheetText,
                                 const std::string& fileName) const override {
        applyStyleFromStyleSheet(target, id, StyleDocument(_deserializer, sheetText, fileName));
    }

    std::string getGlobalStylesPath() const override { return _globalPath; }
    std::string getThemeStylesPath() const override { return _themePath; }

    // Runs once for each sheet, so an id that one of them lacks has to leave the target as it is.
    virtual void applyStyleFromStyleSheet(Target& target, std::string_view id, const StyleDocument& sheet) const = 0;

private:
    StyleDocument parseThemeXML() const {
        return {_deserializer, platform::files::read(_themePath).value_or(""), "theme"};
    }

    StyleDocument parseGlobalThemeXML() const {
        try {
            return {_deserializer, platform::files::read(_globalPath).value_or(""), "global"};
        } catch (const base::Error& error) {
            throw base::Error(std::string("unable to deserialise styles : ") + error.what());
        }
    }

    const Deserializer& _deserializer;
    const platform::files::Path _themePath;
    const platform::files::Path _globalPath;

protected:
    AbstractStyleApplicator(const Deserializer& deserializer, const char* themeFile, const char* globalFile)
        : _deserializer(deserializer),
          _themePath(platform::files::Folders::application() / "styles" / themeFile),
          _globalPath(platform::files::Folders::application() / "styles" / globalFile) {}

    // Members are initialised in the order of their declaration, and these two read the
    // deserializer and the paths. They have to stay below those fields, or parsing would use
    // members not yet set.
    const StyleDocument _themeStyleSheet = parseThemeXML();
    const StyleDocument _globalStyleSheet = parseGlobalThemeXML();
};

}  // namespace client::theming
