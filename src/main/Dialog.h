#pragma once
#include "Vocabulary.h"

// Where the game opens its dialogs: each operation makes one, and queues it as befits it. The dialog opens after the
// next frame at the earliest, so the caller can still listen to it. The dialog engine holds it; callers keep it weakly.
//
// A feature declares the operations for its own dialogs in its folder, as main/settings/SettingsDialogs.h does, so that
// a new dialog concerns only those who open it. What they all come to stands here.
namespace client::Dialog {

template <class D>
using Opened = std::shared_ptr<D>;

enum class Turn {
    LAST,      // behind all that wait
    NEXT,      // before them
    PRIORITY,  // at once, over the one on the screen
};
constexpr Turn priorityIf(bool priority) {
    return priority ? Turn::PRIORITY : Turn::LAST;
}

void enqueue(Turn turn, std::shared_ptr<DisplayDialog> dialog);

template <class D>
Opened<D> queue(Turn turn, Opened<D> dialog) {
    enqueue(turn, dialog);
    return dialog;
}

// Also for dialogs that only one feature knows, which need no operation of their own.
template <class D, class... Args>
Opened<D> open(Turn turn, Args&&... args) {
    return queue(turn, base::create<D>(std::forward<Args>(args)...));
}

// Promotions and adverts, which give way when the dialog engine is told to drop them.
using DialogClass = bool (*)(const DisplayDialog&);
extern const std::span<const DialogClass> ADS_DIALOGS;

}  // namespace client::Dialog
