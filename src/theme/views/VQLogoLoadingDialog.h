#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/logo/AbstractLogoLoadingDialog.h"

namespace theme::views {

// The splash with a status line in a face of its own: no other font is there yet.
class VQLogoLoadingDialog : public client::ui::dialogs::logo::AbstractLogoLoadingDialog {
public:
    VQLogoLoadingDialog();

protected:
    std::unique_ptr<client::ui::dialogs::logo::ILogoLoadingContent> createLogoLoadingContent() override;

private:
    std::shared_ptr<const zel::font::FontItem> _loadingFont;
};

}  // namespace theme::views
