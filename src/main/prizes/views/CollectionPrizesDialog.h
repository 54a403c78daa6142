#pragma once
#include "main/prizes/views/CollectionPrizesTitleBar.h"
#include "main/prizes/views/PrizeItem.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::prizes::views {

// The prize collection of a machine. Its symbols show only while that machine is open, since they are its pictures.
class CollectionPrizesDialog : public ChromeUIDialog {
public:
    explicit CollectionPrizesDialog(std::shared_ptr<data::CollectionUserMachineProgress> progress);

    void initialise() override;
    void close() override;

private:
    // What he may share with friends when he leaves.
    struct Success {
        const char* requestType;
        int tier;
        std::int64_t coins;
    };

    std::shared_ptr<UIObject> createGrid(Point size);
    PrizeItem::Pictures picturesOf(int symbolId) const;
    void refresh();
    std::string describeRewards() const;
    void offerSharing(const Success& success) const;
    void endOpen() override;

    const std::shared_ptr<data::CollectionUserMachineProgress> _progress;
    std::shared_ptr<CollectionPrizesTitleBar> _titleBar;
    IThemeHelper::Text _info;
    std::vector<std::shared_ptr<PrizeItem>> _items;
    std::optional<Success> _success;  // the last
};

}  // namespace client::prizes::views
