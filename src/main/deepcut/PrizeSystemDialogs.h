/*
 * Lets callers open the prize system dialogs without knowing their views.
 */
#pragma once
#include "main/Dialog.h"

namespace client::Dialog {

void openLegacyPrizeSystemTogglePromptDialog(bool showNewSystemPrompt);
void openLegacyPrizeSystemPromptInfoDialog();

}  // namespace client::Dialog
