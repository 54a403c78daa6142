#pragma once
#include "Vocabulary.h"

namespace zel::ui::control {
class TouchGridScrollControl;
}

namespace client::ui::dialogs {

// Rows in a well, of which some are shown and the others scrolled to. Its owner ticks it.
class RowList : public UIBox {
public:
    using Row = std::shared_ptr<UIBox>;

    RowList(const std::vector<Row>& rows, double width, double height, std::size_t mostShown);

    // A text for a row: it shrinks to the width that it has there.
    static std::shared_ptr<UIText> cell(std::shared_ptr<TextureGroup> textureGroup, const std::string& label,
                                        double size, std::uint32_t color, double width);

    void tick(double dt);

private:
    using List = zel::ui::control::TouchGridScrollControl;

    const std::shared_ptr<List> _list;
};

}  // namespace client::ui::dialogs
