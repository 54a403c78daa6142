#pragma once
#include "Vocabulary.h"

namespace machine::fountain {

// What flying prizes ask of the screen in front, the lobby or a machine. Where it has no answer, they keep their
// course.
class IPrizeScreen {
public:
    virtual ~IPrizeScreen() = default;

    // Of a collection prize: its machine's tile, or the prize button.
    virtual std::optional<Point> getPrizePoint(int machineId) const = 0;
    virtual void triggerPrizeBurst(int machineId) = 0;
    virtual std::optional<Point> getCardButtonPoint() const = 0;                      // of a sticker
    virtual std::optional<Point> getAwardedBoxPoint() const { return std::nullopt; }  // its slot in the tray

    // Of an open machine: the still picture of a symbol, if there is one, and how large the machine is shown.
    virtual std::shared_ptr<CoreTexture> getStaticSymbolTexture(int /*symbolId*/) const { return nullptr; }
    virtual double getMachineScale() const { return 1; }
};

}  // namespace machine::fountain
