/*
 * Starts a fresh AutoStyler on a screen for each call. With a dialog, the styler is kept until
 * that closes or is destroyed, and may watch the source file; without one, it styles without
 * watching. The variants that take textures wrap them in a provider and pass it on.
 */
#include "zel/styling/StylingHelpers.h"

#include "zel/styling/AutoStylerFactory.h"
#include "zel/styling/TextureGroupStylingInfoProvider.h"
#include "zel/ui/dialog/DisplayDialog.h"

namespace zel::styling {

void StylingHelpers::styleUntilClose(ui::dialog::DisplayDialog& dialog, layout::core::UIObject& root,
                                     TextureGroup textureGroup, const std::string& metaDataPrefix) const {
    styleUntilCloseWithInfoProvider(
        dialog, root, std::make_shared<TextureGroupStylingInfoProvider>(std::move(textureGroup), metaDataPrefix));
}

void StylingHelpers::styleUntilCloseWithInfoProvider(ui::dialog::DisplayDialog& dialog, layout::core::UIObject& root,
                                                     Provider provider) const {
    const std::shared_ptr<AutoStyler> styler = _autoStylerFactory.produce();
    // The listeners hold the styler, and go with the dialog. One that is cleared away is never closed.
    for (auto* const ends : {&dialog.signalPostClose, &dialog.signalDestroyed}) {
        // Each signal holds its own share of the styler. If both fire, stopStyling is called
        // twice, so it has to bear that.
        ends->addOnce(&dialog, [styler] { styler->stopStyling(); });
    }
    // Comes after the listeners, so that a dialog which ends during the first styling already
    // stops it.
    styler->beginStyling(root, std::move(provider), liveStyler);
}

void StylingHelpers::style(layout::core::UIObject& root, TextureGroup textureGroup,
                           const std::string& metaDataPrefix) const {
    styleWithInfoProvider(root,
                          std::make_shared<TextureGroupStylingInfoProvider>(std::move(textureGroup), metaDataPrefix));
}

void StylingHelpers::styleWithInfoProvider(layout::core::UIObject& root, Provider provider, bool withAutoIds) const {
    const std::shared_ptr<AutoStyler> styler = _autoStylerFactory.produce();
    // The ids must be there first, because elements find their objects by id.
    if (withAutoIds) styler->autoApplyTextStyleIDs(root);
    styler->beginStyling(root, std::move(provider));
}

}  // namespace zel::styling
