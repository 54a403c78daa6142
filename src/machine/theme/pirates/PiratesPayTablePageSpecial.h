#pragma once
#include "main/paytable/views/PayTablePageSpecial.h"

namespace machine::theme::pirates {

// The two trigger symbols, the wild and the mystery symbol. One that the machine lacks is left out.
class PiratesPayTablePageSpecial : public client::paytable::views::PayTablePageSpecial {
public:
    using PayTablePageSpecial::PayTablePageSpecial;

    void activate(const Group& textureGroup) override;

protected:
    virtual std::shared_ptr<Quad2d> pictureOf(int symbolId) const;  // may be null
    std::shared_ptr<Quad2d> firstFrameOf(const std::string& movieName) const;

    // Title and text are translated here.
    std::shared_ptr<UIBox> explain(int symbolId, const char* title, const std::string& text, const Group& group,
                                   double textWidth = DESCRIPTION_WIDTH) const;
    static std::shared_ptr<UIBox> boxRow(std::shared_ptr<UIBox> left, std::shared_ptr<UIBox> right);
};

}  // namespace machine::theme::pirates
