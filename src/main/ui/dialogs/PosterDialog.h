#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::ui::dialogs {

// A picture with words on it. A sheet that comes with the picture tells by their ids where these stand.
class PosterDialog : public PopupDialog {
protected:
    std::shared_ptr<UIText> label(const std::string& id, const std::string& text) const {
        const auto made = create<UIText>(_textureGroup, false, id);
        made->setText(text);
        return made;
    }
};

}  // namespace client::ui::dialogs
