/*
 * Ties LevelupDialogMediator to the views that are an ILevelUpDialog.
 */
#include "Vocabulary.h"
#include "main/ui/dialogs/levelup/mediators/LevelupDialogMediator.h"

namespace client {

void wireLevelUp(Wiring& w) {
    w.mediate<ui::dialogs::levelup::ILevelUpDialog, ui::dialogs::levelup::mediators::LevelupDialogMediator>();
}

}  // namespace client
