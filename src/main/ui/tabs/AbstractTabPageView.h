#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::tabs {

// A page of a TabbedDialog. It has content only while it shows.
class AbstractTabPageView : public UIBox {
public:
    struct Tab {
        std::string_view id;
        const char* name;       // not yet translated
        std::string_view icon;  // of SpecialisedButtonTypes
    };

    explicit AbstractTabPageView(const Tab& itsTab) : UIBox(nullptr, std::string(itsTab.id)), tab(itsTab) {}

    // Builds the content for the size that the page has now, in textures that end with it.
    virtual void activate(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup) = 0;
    virtual void deactivate() { removeChildren(); }
    virtual void keepEntries() {}  // for the next activate(), which comes at once: the screen has another size
    virtual void tick(double /*dt*/) {}
    virtual void setCovered(bool /*isCovered*/) {}  // another dialog lies over the page's, or no longer
    // Resolved if the player may leave the page, rejected if not.
    virtual Promise<bool> validate() {
        const Deferred<bool> mayLeave;
        mayLeave.resolve(true);
        return mayLeave.promise();
    }

    const Tab tab;
};

}  // namespace client::ui::tabs
