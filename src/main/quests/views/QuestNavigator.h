#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/components/subpages/navigation/SwipeNavigationHelper.h"

namespace client::quests::views {

// Names the card on the screen, and leads to the others and to their list.
class QuestNavigator : public UIBox {
public:
    QuestNavigator(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme, double width)
        : _textureGroup(std::move(textureGroup)), _theme(theme), _width(width) {}

    Signal<int> signalPaged;  // by so many cards
    Signal<> signalListClicked;

    void updateInfo(const std::string& name, const std::string& description);
    void showTime(const std::string& left);  // empty: it has no end
    void disable();                          // for good: only the words stay

protected:
    void setUp() override;

private:
    std::shared_ptr<IButton> createButton(std::string_view id, std::string_view icon, std::function<void()> clickH);
    void createField(double width);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const double _width;
    std::vector<std::shared_ptr<IButton>> _buttons;
    std::shared_ptr<UIBox> _field;
    std::shared_ptr<UIObject> _panel;
    std::shared_ptr<UIVBox> _words;
    IThemeHelper::Text _name;
    IThemeHelper::Text _description;
    IThemeHelper::Text _time;
    std::shared_ptr<UIQuad> _hourglass;
    std::shared_ptr<ui::components::subpages::navigation::SwipeNavigationHelper> _swipes;
};

}  // namespace client::quests::views
