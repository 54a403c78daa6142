#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs::spinwin::anounce::numbercountup {

// The number under an announcement's title, of glyphs that were drawn before: its owner counts, and may rewrite it
// every frame.
class INumberCountup {
public:
    virtual ~INumberCountup() = default;

    void setText(const std::string& digits) { _numberText->setText(digits); }
    const std::shared_ptr<Display2d>& getRootDisplay() const { return _numberText->getDisplay(); }

    // Where it stands now; a text that is in no box centres itself on its place.
    Rectangle getBounds() const {
        const Point corner = getRootDisplay()->getPosition();
        return {corner.x, corner.y, -2 * corner.x, 2 * (_numberText->getOffsetY() - corner.y)};
    }

    // Centres it below a title of this height that stands on the origin, or below the origin itself.
    void setNumberPosition(std::optional<double> titleHeight) {
        const double depth = titleHeight ? *titleHeight / 2 + GAP * _textSizeMultiplier : 2 * GAP * _textSizeMultiplier;
        _numberText->setOffset(0, _verticalOffset + depth);
    }

    virtual void transitionIn(double ratio, Container2d& parent) const = 0;

protected:
    INumberCountup(std::shared_ptr<zel::layout::core::TextLeaf> numberText, double textSizeMultiplier,
                   double verticalOffset)
        : _numberText(std::move(numberText)),
          _textSizeMultiplier(textSizeMultiplier),
          _verticalOffset(verticalOffset) {}

private:
    static constexpr double GAP = 30;

    const std::shared_ptr<zel::layout::core::TextLeaf> _numberText;
    const double _textSizeMultiplier;
    const double _verticalOffset;
};

}  // namespace client::ui::dialogs::spinwin::anounce::numbercountup
