#pragma once
#include "machine/Forward.h"
#include "main/paytable/views/TabbedPagesDialog.h"

namespace zel::ui::button {
class TextureButton;
}

namespace client::paytable::views {

// Explains the open machine, and closes when that is left. A theme may change the standard tabs, or add its own.
class PayTableDialog : public TabbedPagesDialog {
public:
    enum StandardPage { PAGE_INFO, PAGE_SPECIAL, PAGE_PAYS, PAGE_RULES, PAGE_LINES };

    PayTableDialog(MachineBase& machine, std::vector<Tab> tabs);
    static std::vector<Tab> standardTabs(const MachineBase& machine);  // all but Info
    static void openAt(int page);  // that of the open machine, over any other dialog; in the lobby nothing

    void resizeH() override;

protected:
    void addDecorations() override;
    void setPage(int index) override;
    void stylePage() override;
    void tick(double dt) override;

    const std::shared_ptr<SoundItem> _payTablePageSfx;  // for themes: the standard pages turn silently

private:
    using Arrow = std::shared_ptr<zel::ui::button::TextureButton>;

    std::shared_ptr<MachineBase> openMachine() const;  // null once it has been left
    void addHeading(const MachineBase& machine);
    void fitHeading();  // it gives way to the tabs
    Arrow createArrow(int step);
    void refreshPager();

    const std::weak_ptr<MachineBase> _machine;
    std::shared_ptr<UIQuad> _heading;
    Arrow _previous;
    Arrow _next;
    std::shared_ptr<UIText> _pageLabel;
};

}  // namespace client::paytable::views

using client::paytable::views::PayTableDialog;
