#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::titledialog {

struct TitleOptions {
    ChromeOptions::Size size = ChromeOptions::CONTENT;
    bool hasCloseButton = false;
    std::shared_ptr<UIObject> leftUI{};  // beside the title
    std::shared_ptr<UIObject> rightUI{};
    StyleContexts titleContexts{};
    StyleContexts dialogContexts{};
    IBackgroundProvider* background = nullptr;
};

// A framed dialog whose content starts below a title bar.
class TitleDialog : public ChromeUIDialog {
public:
    void resizeH() override;

protected:
    // At the end of initialise(). The title is translated here.
    void initTitleDialog(std::shared_ptr<UIObject> contentUI, const std::string& titleText, TitleOptions options = {});

    // The whole screen, with an icon before its title: the look of the settings and of what opens from there.
    static TitleOptions page(const std::string& iconTextureId);

    std::shared_ptr<ITitleUI> _titleBar;
};

}  // namespace client::ui::dialogs::titledialog

using client::ui::dialogs::titledialog::TitleDialog;
