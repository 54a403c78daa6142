#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::fiverow {

// Congratulates on five of one symbol on a line.
class FiveRowDialog : public TitleDialog {
public:
    explicit FiveRowDialog(std::shared_ptr<CoreTexture> symbol) : _symbol(std::move(symbol)) {}

    void initialise() override;

private:
    const std::shared_ptr<CoreTexture> _symbol;
};

}  // namespace client::ui::dialogs::fiverow
