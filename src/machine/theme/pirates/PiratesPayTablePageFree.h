#pragma once
#include "machine/theme/pirates/PiratesPayTablePageSpecial.h"

namespace machine::theme::pirates {

// How free spins are won, and the two locked wilds.
class PiratesPayTablePageFree : public PiratesPayTablePageSpecial {
public:
    using PiratesPayTablePageSpecial::PiratesPayTablePageSpecial;

    void activate(const Group& textureGroup) override;
};

}  // namespace machine::theme::pirates
