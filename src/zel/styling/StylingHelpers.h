#pragma once
#include <memory>
#include <string>

namespace zel::gpustage::texture {
class TextureGroup;
}
namespace zel::layout::core {
class UIObject;
}
namespace zel::ui::dialog {
class DisplayDialog;
}

namespace zel::styling {

class AutoStylerFactory;
class IAutoStylingInfoProvider;

// One call with which a screen is styled by what its textures' atlas says.
class StylingHelpers {
public:
    using TextureGroup = std::shared_ptr<gpustage::texture::TextureGroup>;
    using Provider = std::shared_ptr<const IAutoStylingInfoProvider>;

    explicit StylingHelpers(AutoStylerFactory& autoStylerFactory) : _autoStylerFactory(autoStylerFactory) {}

    // A developer's switch: the source file is watched until the dialog has closed.
    static inline bool liveStyler = false;

    void styleUntilClose(ui::dialog::DisplayDialog& dialog, layout::core::UIObject& root, TextureGroup textureGroup,
                         const std::string& metaDataPrefix) const;
    void styleUntilCloseWithInfoProvider(ui::dialog::DisplayDialog& dialog, layout::core::UIObject& root,
                                         Provider provider) const;

    // Once.
    void style(layout::core::UIObject& root, TextureGroup textureGroup, const std::string& metaDataPrefix) const;
    void styleWithInfoProvider(layout::core::UIObject& root, Provider provider, bool withAutoIds = false) const;

private:
    AutoStylerFactory& _autoStylerFactory;
};

}  // namespace zel::styling
