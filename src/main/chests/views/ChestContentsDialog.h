#pragma once
#include "main/chests/vos/ChestVO.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::chests::views {

// A dialog about a box: its picture, its name and what it holds. Subclasses add what can be done with it.
class ChestContentsDialog : public ChromeUIDialog {
protected:
    explicit ChestContentsDialog(const ChestVO& box) : _box(box) {}

    std::shared_ptr<UIVBox> createContents() const;

    const ChestVO _box;

private:
    int stickerCount() const;  // higher tiers of the tournament find more in some boxes
    Item amount(const std::string& picture, const std::string& number) const;
    Item guarantee() const;
};

}  // namespace client::chests::views
