#include "main/ui/dialogs/mysteryack/MysteryAckDialog.h"

#include "main/Core.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/Record.h"
#include "main/ui/FontCore.h"
#include "zel/ui/control/GridScrollItem.h"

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
    initialiseChrome(column(12, {heading(local("You have received mystery prizes")), createList(),
                                 mainButton(local("Ok"), [this] { acknowledge(); })}),
                     {.hasCloseButton = false});
}

std::shared_ptr<UIObject> MysteryAckDialog::createList() {
    _list = create<zel::ui::control::TouchGridScrollControl>(Core::dpiScale);
    _list->setupGrid(ROW_WIDTH, ROW_HEIGHT, true, static_cast<double>(std::min(_grants.size(), MOST_ROWS_SHOWN)));
    for (const Grant& grant : _grants)
        _list->addItem(create<zel::ui::control::GridScrollItem>(createRow(grant)), -1, true);
    _list->initialise();
    const auto padded = with(create<UIBox>(), {_list->getUI()});
    padded->setPadding(14, 6);
    return with(create<UIBox>(), {IThemeHelper::nineSlice("common.Well", 15), padded});
}

std::shared_ptr<UIObject> MysteryAckDialog::createRow(const Grant& grant) const {
    const auto cell = [this](const std::string& label, std::uint32_t color, double width) {
        const auto made = create<UIText>(_textureGroup);
        made->setFormat(TextStyle(FontCore::razevudEzar, 15, color).getFormat(), *FontCore::razevudEzar);
        made->setFitMode(UIText::SCALE_FIT, width);
        made->setText(base::text::escapeMarkup(label));
        return made;
    };
    const auto description = cell(grant.description, CREAM, ROW_WIDTH - DATE_WIDTH);
    const auto date = cell(grant.date, ACCENT, DATE_WIDTH);
    description->attachLeft();
    date->attachRight();
    const auto line = with(create<UIBox>(), {description, date});
    line->setFixedSize(ROW_WIDTH, ROW_HEIGHT);
    return line;
}

// Those that the start has already counted are not pending, and so are not counted twice.
void MysteryAckDialog::acknowledge() {
    for (const Grant& grant : _grants) {
        for (const std::string& symbol : base::text::split(grant.symbols, ",")) {
            Core::collectionUserProgress->awardPendingPrize(grant.machineId, base::number::toInt32(symbol));
        }
    }
    close();
}

void MysteryAckDialog::tick(double dt) {
    _list->tick(dt);
    ChromeUIDialog::tick(dt);
}

}  // namespace client::ui::dialogs::mysteryack
