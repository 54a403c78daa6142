#pragma once
#include "Vocabulary.h"
#include "main/doubleyourwin/models/CardPickTypes.h"
#include "main/ui/buttons/ExpandableQuadTextTextureButton.h"

namespace client::doubleyourwin::views {

// The button of one pick, as large as its picture.
class GambleButton : public ui::buttons::ExpandableQuadTextTextureButton {
public:
    GambleButton(std::shared_ptr<TextureGroup> textureGroup, const models::CardPickVO& pick, const TextStyle& style);

    const models::CardPickVO vo;

protected:
    void setUp() override;
};

}  // namespace client::doubleyourwin::views
