#pragma once
#include "Vocabulary.h"
#include "platform/sound/SoundAsset.h"

namespace machine::fountain {

// Variants of one sound that take turns.
class SoundRound {
public:
    explicit SoundRound(std::initializer_list<platform::sound::SoundAsset> variants);

    // Nothing, while the one whose turn it is still plays: no more sound at once than there are variants.
    void playNext(double volume, double pan = 0);

private:
    std::vector<std::shared_ptr<SoundItem>> _sounds;
    std::size_t _next = 0;
};

}  // namespace machine::fountain
