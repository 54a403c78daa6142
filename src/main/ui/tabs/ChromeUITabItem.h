#pragma once
#include "Vocabulary.h"
#include "zel/ui/button/DualButton.h"

namespace client::ui::tabs {

// A tab with a look for on and one for off, in which it starts. Its dialog switches it with setMode().
class ChromeUITabItem : public zel::ui::button::DualButton {
public:
    ChromeUITabItem(TextureGroup& textureGroup, const std::string& labelText, double tabWidth = 150,
                    double tabHeight = 55, double paddingL = 0);

    // The layout holds the whole tab by it.
    std::shared_ptr<UIBox> getUI() { return {shared_from_this(), _ui.get()}; }

private:
    struct Looks {
        std::shared_ptr<UIBox> on;
        std::shared_ptr<UIBox> off;
    };

    explicit ChromeUITabItem(Looks looks);
    static Looks makeLooks(TextureGroup& textureGroup, const std::string& labelText, Point size, double paddingL);

    const Looks _looks;
    const std::shared_ptr<UIBox> _ui = create<UIBox>();
};

}  // namespace client::ui::tabs
