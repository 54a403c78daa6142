/*
 * Prepares the splash: the constructor readies font and first text, and each content that is made
 * later takes both from it.
 */
#include "theme/views/VQLogoLoadingDialog.h"

#include "fonts/EmbeddedFont.h"
#include "main/ui/dialogs/logo/LogoLoadingContent.h"
#include "platform/files/Folders.h"
#include "zel/font/BasicFontItem.h"

namespace theme::views {

using client::ui::dialogs::logo::ILogoLoadingContent;

VQLogoLoadingDialog::VQLogoLoadingDialog()
    : _loadingFont(std::make_shared<zel::font::BasicFontItem>(fonts::CambriaBoldLoadingFont.family)) {
    // The font item above only names the family; this call makes the face known under that name.
    fonts::CambriaBoldLoadingFont.registerFont(platform::files::Folders::application());
    _status = local("LOADING") + ".";
    hideModal();
}

std::unique_ptr<ILogoLoadingContent> VQLogoLoadingDialog::createLogoLoadingContent() {
    auto content = AbstractLogoLoadingDialog::createLogoLoadingContent();
    content->initStatus(_loadingFont, 63, 0xB2A3C0);
    content->hideBar();
    // Starts the new content with the text kept in _status.
    content->setStatus(_status);
    return content;
}

}  // namespace theme::views
