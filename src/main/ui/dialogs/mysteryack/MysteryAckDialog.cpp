/*
 * Turns the server's grants into a scrolling list, and awards their prizes when the player leaves.
 * The constructor copies the grants out of the server's value, initialise() makes a row of each,
 * and acknowledge() goes through the same grants again to award them. The button and the default
 * close both lead to acknowledge(), so neither way out loses the prizes.
 */
#include "main/ui/dialogs/mysteryack/MysteryAckDialog.h"

#include "main/Core.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/Record.h"

namespace client::ui::dialogs::mysteryack {

using zel::layout::core::with;

namespace {

constexpr double ROW_WIDTH = 550;
constexpr double ROW_HEIGHT = 30;
constexpr double DATE_WIDTH = 150;
constexpr std::size_t MOST_ROWS_SHOWN = 6;

}  // namespace

MysteryAckDialog::MysteryAckDialog(const Value& grants) {
    for (const Value& grant : grants.items()) {
        _grants.push_back(
            {grant["desc"].text(), grant["date"].text(), data::toInt(grant["sm"]), grant["symbols"].text()});
    }
}

void MysteryAckDialog::initialise() {
    std::vector<RowList::Row> rows;
    for (const Grant& grant : _grants) rows.push_back(createRow(grant));
    _list = create<RowList>(rows, ROW_WIDTH, ROW_HEIGHT, MOST_ROWS_SHOWN);
    initialiseChrome(column(12, {heading(local("You have received mystery prizes")), _list,
                                 mainButton(local("Ok"), [this] { acknowledge(); })}),
                     {.hasCloseButton = false, .emblem = "Gift"});
}

RowList::Row MysteryAckDialog::createRow(const Grant& grant) const {
    constexpr double SIZE = 15;
    // The description gets 550 - 150 = 400 and the date the other 150, so the two do not overlap
    // from their opposite edges.
    const auto description = RowList::cell(_textureGroup, grant.description, SIZE, CREAM, ROW_WIDTH - DATE_WIDTH);
    const auto date = RowList::cell(_textureGroup, grant.date, SIZE, ACCENT, DATE_WIDTH);
    description->attachLeft();
    date->attachRight();
    return with(create<UIBox>(), {description, date});
}

// Those that the start has already counted are not pending, and so are not counted twice.
void MysteryAckDialog::acknowledge() {
    for (const Grant& grant : _grants) {
        // One grant can hold several prizes of one machine: "12,15" awards 12 and then 15.
        for (const std::string& symbol : base::text::split(grant.symbols, ",")) {
            Core::collectionUserProgress->awardPendingPrize(grant.machineId, base::number::toInt32(symbol));
        }
    }
    close();
}

void MysteryAckDialog::tick(double dt) {
    // The list exists only from initialise() on, so no tick may come earlier.
    _list->tick(dt);
    ChromeUIDialog::tick(dt);
}

}  // namespace client::ui::dialogs::mysteryack
