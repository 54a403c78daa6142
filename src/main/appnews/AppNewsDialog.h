#pragma once
#include "main/appnews/AppNewsModel.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::appnews {

// The server's news over the whole screen, with ways to what they tell of.
class AppNewsDialog : public TitleDialog {
public:
    explicit AppNewsDialog(AppNewsModel news) : _news(std::move(news)) {}

    void initialise() override;
    void resizeH() override;

private:
    std::shared_ptr<UIObject> createStory(double width, double height) const;
    std::shared_ptr<UIObject> createLinks();
    std::shared_ptr<UIObject> createShortcuts();

    const AppNewsModel _news;  // as they were when the dialog was asked for
    const std::shared_ptr<UIVBox> _page = create<UIVBox>();
    std::shared_ptr<UIBox> _hostess;
};

}  // namespace client::appnews
