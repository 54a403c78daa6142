#pragma once
#include "main/paytable/views/PayTablePageSpecial.h"

namespace machine::theme::zazavizuriro {

// WILD, WEST, and the row of them that brings the sacks.
class WildPayTablePageSpecial : public client::paytable::views::PayTablePageSpecial {
public:
    using PayTablePageSpecial::PayTablePageSpecial;

    void activate(const Group& textureGroup) override;

private:
    std::shared_ptr<Quad2d> pictureOf(int symbolId) const;
    std::shared_ptr<UIBox> createFeatureBox(const Group& group) const;
};

}  // namespace machine::theme::zazavizuriro
