#pragma once
#include "Vocabulary.h"

namespace machine {

// The sounds that a machine plays itself. Each is null where its package has none.
struct MachineSounds {
    using Sound = std::shared_ptr<SoundItem>;

    static void play(const Sound& sound) {
        if (sound) sound->play();
    }

    Sound payTableOpen;
    Sound payTablePage;
    Sound scatterEnd;
    Sound winGeneric;  // never played: with it, the sound of five in a row waits until the announcement is over
    Sound fiveInRow;
    Sound takeWin;
    Sound prize;
};

}  // namespace machine
