/*
 * Sorts prize rows into two sections, requests to send and prizes to collect, and answers a tapped
 * row according to its type. The base class calls arrange() after each change of rows, and the
 * sections are then rebuilt from scratch, headers included.
 */
#include "main/ui/dialogs/requests/ReqGrpUIPrize.h"

#include "main/Core.h"
#include "main/fb/RequestInManager.h"
#include "main/ui/dialogs/requests/InboxLook.h"

namespace client::ui::dialogs::requests {

using zel::ui::control::GridScrollItem;

void ReqGrpUIPrize::acceptH(ReqGrpUIScrollItemI& row) {
    // One type speaks for the whole row, since only requests of the same sender and type share it.
    if (RequestType::isPrizeAsk(row.getType())) {
        Core::requestInManager->sendPrizeItems(row.getRequests());
    } else {
        Core::requestInManager->acceptPrizeItems(row.getRequests());
    }
    remove({std::static_pointer_cast<ReqGrpUIScrollItemI>(sharedFrom(&row))});
}

// Rows come in at the top; here each finds its section, under the header of that.
void ReqGrpUIPrize::arrange() {
    // With the old headers gone, everything from FIRST on is a row, which the static cast below
    // relies on.
    for (const Header& header : _headers) _list->removeItem(*header);
    _headers.clear();
    const std::vector<Header> items(_list->itemList().begin() + FIRST, _list->itemList().end());
    for (const Header& item : items) _list->removeItem(*item);
    // A row whose type is not listed here would not be put back into the list.
    for (const auto& [type, label] : {std::pair(RequestType::ASK_FOR_COLLECTIONS_SYMBOL, "Prizes to Send"),
                                      {RequestType::COLLECTIONS_SYMBOL, "Prizes to Collect"}}) {
        std::vector<Header> section;
        std::ranges::copy_if(items, std::back_inserter(section), [type = type](const Header& item) {
            return static_cast<const ReqGrpUIScrollItemI&>(*item).getType() == type;
        });
        // This is also true of an empty section, which thus gets no header. When the last row of a
        // section is answered, the header goes at once, while the row is added again to finish its
        // collapse.
        if (!std::ranges::all_of(section, &GridScrollItem::isRemoved)) {
            _headers.push_back(createHeader(label));
            _list->addItem(_headers.back(), -1, true);
        }
        for (const Header& row : section) _list->addItem(row, -1, true);
    }
}

ReqGrpUIPrize::Header ReqGrpUIPrize::createHeader(const char* label) const {
    const auto box = with(create<UIBox>(),
                          {InboxLook::theme().text(_textureGroup, Core::localString->load(label), "Requests_section")});
    box->setFixedSize(_width, ReqGrpUIScrollItemI::HEIGHT);
    return create<GridScrollItem>(box);
}

}  // namespace client::ui::dialogs::requests
