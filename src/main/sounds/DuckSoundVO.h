#pragma once

namespace client::sounds {

// How effects and music give way to a spoken line.
struct DuckSoundVO {
    double duckVolume;  // a share of the full volume
    double duckTime;    // seconds
};

}  // namespace client::sounds
