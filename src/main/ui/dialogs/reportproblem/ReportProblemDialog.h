#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"
#include "zel/layout/UINativeInputText.h"
#include "zel/ui/dialog/IUrgentDialog.h"

namespace client::ui::dialogs::reportproblem {

// The way to support. It asks what the problem is; for all but a purchase, it sends the player's message with the logs.
class ReportProblemDialog : public TitleDialog, public zel::ui::dialog::IUrgentDialog {
public:
    static bool isValidEmail(std::string_view address);

    void initialise() override;
    void close() override;

private:
    using Input = std::shared_ptr<zel::layout::UINativeInputText>;

    std::shared_ptr<UIObject> createChoice(const std::string& picture, const char* problem, const char* answer,
                                           Action clickH);
    void showPurchasePage();
    void showForm();
    void showPage(std::shared_ptr<UIObject> content);
    Input createInput(const char* id, double width, double height, bool multiline);
    std::shared_ptr<UIObject> createField(const char* label, const Input& input) const;
    std::shared_ptr<UIObject> createPrivacyNotice();
    void submitH();
    void showTip(const char* message);
    void tick(double dt) override;

    const std::shared_ptr<UIBox> _page = create<UIBox>();
    Input _email;
    Input _message;
    std::shared_ptr<panels::tip::touchtip::TouchTipManagerPanel> _ownTips;  // before the game has its layer for them
};

}  // namespace client::ui::dialogs::reportproblem
