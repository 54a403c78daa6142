#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/components/subpages/ISubpage.h"

namespace client::ui::components::subpages {

struct SubpageMargins {
    double paddingH = 50;
    double paddingBottom = 15;
    double offsetY = 80;
    double maxContentScale = 1;
};

// A page that builds its content anew whenever it is shown, and shrinks it to fit.
class BaseSubpage : public UIBox, public ISubpage {
public:
    BaseSubpage(std::string title, const IThemeHelper& themeHelper, const SubpageMargins& margins = {});

    void activate(std::shared_ptr<TextureGroup> textureGroup, double maxWidth, double maxHeight) override;
    void deactivate() override;
    void clean() override;
    std::string getTitle() const override { return _title; }
    std::shared_ptr<UIBox> getUI() override { return sharedFrom(this); }
    void destroy() override { deactivate(); }

protected:
    virtual void createContent() {}  // fills the wrapper, and ends with updateContentsScale()
    void updateContentsScale();

    const IThemeHelper& _themeHelper;
    std::shared_ptr<TextureGroup> _subpageTextureGroup;
    std::shared_ptr<UIBox> _contentWrapper;

private:
    const std::string _title;
    const SubpageMargins _margins;
};

}  // namespace client::ui::components::subpages
