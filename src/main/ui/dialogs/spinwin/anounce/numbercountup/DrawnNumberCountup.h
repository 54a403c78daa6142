#pragma once
#include "main/ui/dialogs/spinwin/anounce/numbercountup/INumberCountup.h"

namespace client::ui::dialogs::spinwin::anounce::numbercountup {

// Draws its digits once, into the group that it is given. It grows into view.
class DrawnNumberCountup : public INumberCountup {
public:
    DrawnNumberCountup(std::shared_ptr<TextureGroup> textureGroup, double textSizeMultiplier,
                       double verticalOffset = 0);

    void transitionIn(double ratio, Container2d& parent) const override { parent.setScale(ratio, ratio); }
};

}  // namespace client::ui::dialogs::spinwin::anounce::numbercountup
