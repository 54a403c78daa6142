#pragma once
#include "Vocabulary.h"

namespace client::theming::chrome {

// A picture that covers its box, in the middle and in its own proportions, cut off where the frame begins.
class DialogBackgroundUI : public UIBox {
public:
    DialogBackgroundUI(std::string bgTextureId, double chromeBorderWidth, Container container = nullptr,
                       std::string id = {})
        : UIBox(std::move(container), std::move(id)),
          _bgTextureId(std::move(bgTextureId)),
          _chromeBorderWidth(chromeBorderWidth) {}

    void addVignette();  // darkens the edges once more
    void processParentSize() override;

protected:
    void setUp() override;

private:
    void addBackground();

    const std::string _bgTextureId;
    const double _chromeBorderWidth;
    const std::shared_ptr<Container2d> _background = create<Container2d>();
    std::shared_ptr<Quad2d> _backgroundQuad;
};

}  // namespace client::theming::chrome
