#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "main/ui/dialogs/RowList.h"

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

    RowList::Row createRow(const Grant& grant) const;
    void acknowledge();
    void tick(double dt) override;

    std::vector<Grant> _grants;
    std::shared_ptr<RowList> _list;
};

}  // namespace client::ui::dialogs::mysteryack
