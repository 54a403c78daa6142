/*
 * Builds a scrolling list of fixed-size rows inside a well, and makes the text cells that such
 * rows hold. The constructor sets up the grid, adds the rows, puts the list in a window and, where
 * rows are left over, lays a shade on the window's top and bottom edges. The list moves on through
 * tick(), which the owner has to call.
 */
#include "main/ui/dialogs/RowList.h"

#include "main/ui/FontCore.h"
#include "main/ui/dialogs/Well.h"
#include "zel/ui/control/GridScrollItem.h"
#include "zel/ui/control/TouchGridScrollControl.h"

namespace client::ui::dialogs {

namespace {

// There are more rows behind that edge.
std::shared_ptr<UIObject> createShade(const char* picture, double width) {
    constexpr double HEIGHT = 24;
    const auto shade = with(create<UIBox>(), {IThemeHelper::nineSlice(picture, 1)});
    shade->setFixedSize(width, HEIGHT);
    return shade;
}

}  // namespace

RowList::RowList(const std::vector<Row>& rows, double width, double height, std::size_t mostShown)
    : _list(create<List>()) {
    // A short list asks for no more places than it has rows: 3 rows with mostShown 5 give 3, and 8
    // rows give 5.
    _list->setupGrid(width, height, true, static_cast<double>(std::min(rows.size(), mostShown)));
    _list->setLimits(0.11, 0.85);
    for (const Row& row : rows) {
        row->setFixedSize(width, height);
        _list->addItem(create<zel::ui::control::GridScrollItem>(row), -1, true);
    }
    const auto window = with(create<UIBox>(), {_list->getUI()});
    addChild(inWell({window}, 14, 6));
    if (rows.size() > mostShown) {
        const auto top = createShade("dialogs.acknowledge.ScrollTopGrad", width);
        const auto bottom = createShade("dialogs.acknowledge.ScrollBottomGrad", width);
        top->attachTop();
        bottom->attachBottom();
        with(window, {top, bottom});
        // A limit hides the shade on its own side, and any other report shows both. The plain
        // pointers hold because the window keeps the shades as children.
        _list->_signalHitLimit.add(this, [top = top.get(), bottom = bottom.get()](const std::string& limit) {
            top->setVisible(limit != List::MIN);
            bottom->setVisible(limit != List::MAX);
        });
    }
    _list->initialise();
}

std::shared_ptr<UIText> RowList::cell(std::shared_ptr<TextureGroup> textureGroup, const std::string& label, double size,
                                      std::uint32_t color, double width) {
    const auto made = create<UIText>(std::move(textureGroup));
    made->setFormat(TextStyle(FontCore::razevudEzar, size, color).getFormat(), *FontCore::razevudEzar);
    made->setFitMode(UIText::SCALE_FIT, width);
    // The label may hold markup characters, which must show as written and not be read as
    // formatting.
    made->setText(base::text::escapeMarkup(label));
    return made;
}

void RowList::tick(double dt) {
    _list->tick(dt);
}

}  // namespace client::ui::dialogs
