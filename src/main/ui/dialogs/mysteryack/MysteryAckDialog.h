#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "zel/ui/control/TouchGridScrollControl.h"

namespace client::ui::dialogs::mysteryack {

// Lists the mystery prizes that the server has granted since the last visit.
class MysteryAckDialog : public ChromeUIDialog {
public:
    explicit MysteryAckDialog(const Value& grants);

    void initialise() override;
    void processDefaultClose() override { acknowledge(); }

private:
    struct Grant {
        std::string description;
        std::string date;
        int machineId;
        std::string symbols;  // ids between commas
    };

    std::shared_ptr<UIObject> createList();
    std::shared_ptr<UIObject> createRow(const Grant& grant) const;
    void acknowledge();
    void tick(double dt) override;

    std::vector<Grant> _grants;
    std::shared_ptr<zel::ui::control::TouchGridScrollControl> _list;
};

}  // namespace client::ui::dialogs::mysteryack
