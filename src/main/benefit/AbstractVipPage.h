#pragma once
#include "main/benefit/AbstractBenefitTabPage.h"

namespace client::benefit {

// A page of the VIP programme: what it is about, under a headline.
class AbstractVipPage : public AbstractBenefitTabPage {
public:
    void initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, double width,
                    double height) override;

protected:
    using AbstractBenefitTabPage::AbstractBenefitTabPage;

    double contentWidth() const;
    double contentGap() const { return _content->getGap(); }                    // wider on a tall screen
    void show(const char* headline, const std::shared_ptr<UIObject>& content);  // in place of what it showed

    const IThemeHelper* _theme = nullptr;
    std::shared_ptr<TextureGroup> _textureGroup;

private:
    const std::shared_ptr<UIVBox> _content = create<UIVBox>();
};

}  // namespace client::benefit
