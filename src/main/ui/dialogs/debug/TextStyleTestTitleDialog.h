#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::debug {

// The modes of texts and buttons, as the style sheets make them in one context of size.
class TextStyleTestTitleDialog : public TitleDialog {
public:
    explicit TextStyleTestTitleDialog(std::string styleSize) : _styleSize(std::move(styleSize)) {}  // may be empty

    void initialise() override;

private:
    const std::string _styleSize;
};

}  // namespace client::ui::dialogs::debug
