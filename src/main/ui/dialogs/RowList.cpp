#include "main/ui/dialogs/RowList.h"

#include "main/ui/FontCore.h"
#include "main/ui/dialogs/Well.h"
#include "zel/ui/control/GridScrollItem.h"
#include "zel/ui/control/TouchGridScrollControl.h"

namespace client::ui::dialogs {

RowList::RowList(const std::vector<Row>& rows, double width, double height, std::size_t mostShown)
    : _list(create<zel::ui::control::TouchGridScrollControl>()) {
    _list->setupGrid(width, height, true, static_cast<double>(std::min(rows.size(), mostShown)));
    for (const Row& row : rows) {
        row->setFixedSize(width, height);
        _list->addItem(create<zel::ui::control::GridScrollItem>(row), -1, true);
    }
    _list->initialise();
    addChild(inWell({_list->getUI()}, 14, 6));
}

std::shared_ptr<UIText> RowList::cell(std::shared_ptr<TextureGroup> textureGroup, const std::string& label, double size,
                                      std::uint32_t color, double width) {
    const auto made = create<UIText>(std::move(textureGroup));
    made->setFormat(TextStyle(FontCore::razevudEzar, size, color).getFormat(), *FontCore::razevudEzar);
    made->setFitMode(UIText::SCALE_FIT, width);
    made->setText(base::text::escapeMarkup(label));
    return made;
}

void RowList::tick(double dt) {
    _list->tick(dt);
}

}  // namespace client::ui::dialogs
