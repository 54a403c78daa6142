#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs::spinwin::anounce {

// The open machine, as the announcements over it see it. They may outlive it, and show over the lobby without one.
class IAnnounceHost {
public:
    // Of the burst behind a title; by default the house's own.
    struct RayColors {
        std::uint32_t burst = 0xF2453F;
        std::uint32_t light = 0xFFC46A;
    };

    static inline std::weak_ptr<IAnnounceHost> current;

    virtual ~IAnnounceHost() = default;

    virtual bool hasThreeReels() const = 0;
    virtual double getScale() const = 0;
    virtual double getVOffset() const = 0;
    virtual RayColors getRayColors() const { return {}; }

    // The win on its HUD
    virtual std::int64_t getShownWin() const = 0;
    virtual void showWin(std::int64_t win) = 0;
    virtual void showCountedWin(std::int64_t win) = 0;  // the HUD leaves the counting to the caller

    virtual std::shared_ptr<SoundItem> getSoundToCountBy() const = 0;  // none: the count goes by the clock
    virtual bool hasDurationBrackets() const = 0;
    virtual bool hasOwnCountSounds(std::int64_t win) const = 0;
};

}  // namespace client::ui::dialogs::spinwin::anounce
