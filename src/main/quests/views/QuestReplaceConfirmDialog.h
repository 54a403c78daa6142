/*
 * Puts a question about one card and reports only a Yes. The Yes handler sends the card through
 * confirmBtnClickedSignal and then closes; Cancel goes through closing() and sends no card. The
 * replacement itself is left to whoever listens.
 */
#pragma once
#include "main/quests/vos/QuestVO.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::quests::views {

// Asks before a card gives way to another, since that is possible only once a day.
class QuestReplaceConfirmDialog : public ChromeUIDialog {
public:
    explicit QuestReplaceConfirmDialog(Quest card) : _card(std::move(card)) {}

    Signal<Quest> confirmBtnClickedSignal;

    void initialise() override {
        enableDefaultClose();
        // The hold is taken first, as close() still uses this dialog after the listeners have run.
        const auto confirmH = [this] {
            const Hold hold(*this);
            confirmBtnClickedSignal.dispatch(_card);
            close();
        };
        const auto buttons = row(20, {cancelButton(local("Cancel"), closing()), mainButton(local("Yes"), confirmH)});
        initialiseChrome(
            column(12, {heading(local("Replace a card")), text(local("Are you sure you want to replace the card:"), 17),
                        text(_card->name, 22, ACCENT),
                        text(local("Note: You can only replace 1 card per day"), 14, ACCENT), buttons}),
            {.emblem = "Question"});
    }

private:
    const Quest _card;
};

}  // namespace client::quests::views
