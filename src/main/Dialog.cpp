#include "main/Dialog.h"

#include "main/Core.h"
#include "main/genericassets/views/GenericDialog.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/sale/SalesDialog.h"

namespace client {

namespace {

using zel::ui::dialog::isDialog;

constexpr Dialog::DialogClass ADVERTS[] = {
    isDialog<ui::dialogs::sale::SalesDialog>,
    isDialog<genericassets::views::GenericDialog>,
};

}  // namespace

const std::span<const Dialog::DialogClass> Dialog::ADS_DIALOGS = ADVERTS;

void Dialog::enqueue(Turn turn, std::shared_ptr<DisplayDialog> dialog) {
    Core::dialogEngine->addDialog(std::move(dialog), turn == Turn::PRIORITY, turn == Turn::NEXT);
}

}  // namespace client
