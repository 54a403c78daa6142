#pragma once
#include "machine/MachineSymbolData.h"
#include "machine/theme/pirates/PiratesPayTablePageSpecial.h"

namespace machine::theme::dizizizorod {

// Shows the mystery symbol as the film that covers it while the reels spin.
class DiziZizorodPayTablePageSpecial : public pirates::PiratesPayTablePageSpecial {
public:
    using PiratesPayTablePageSpecial::PiratesPayTablePageSpecial;

protected:
    std::shared_ptr<Quad2d> pictureOf(int symbolId) const override {
        if (symbolId == MachineSymbolData::SRV_ID_MYS) return firstFrameOf("FilmStart");
        return PiratesPayTablePageSpecial::pictureOf(symbolId);
    }
};

}  // namespace machine::theme::dizizizorod
