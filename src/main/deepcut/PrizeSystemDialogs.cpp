/*
 * Opens the two dialogs about the prize system, both with Turn::PRIORITY. Keeping the view headers
 * here spares the callers from including them.
 */
#include "main/deepcut/PrizeSystemDialogs.h"

#include "main/deepcut/views/LegacyPrizeSystemPromptInfoDialog.h"
#include "main/deepcut/views/LegacyPrizeSystemTogglePromptDialog.h"

namespace client::Dialog {

// The flag picks the wording: true asks to enable the new system, false to disable it.
void openLegacyPrizeSystemTogglePromptDialog(bool showNewSystemPrompt) {
    open<deepcut::views::LegacyPrizeSystemTogglePromptDialog>(Turn::PRIORITY, showNewSystemPrompt);
}

void openLegacyPrizeSystemPromptInfoDialog() {
    open<deepcut::views::LegacyPrizeSystemPromptInfoDialog>(Turn::PRIORITY);
}

}  // namespace client::Dialog
