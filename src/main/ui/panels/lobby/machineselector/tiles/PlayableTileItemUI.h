#pragma once
#include "Vocabulary.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::ui::panels::lobby::machineselector::tiles {

class BasePlayableTileItem;

// The box of a machine's tile, by which the tile has a mediator while it stands on a page.
class PlayableTileItemUI : public zel::layout::MediatedUIBox {
public:
    explicit PlayableTileItemUI(BasePlayableTileItem& tile) : base(tile) {}

    BasePlayableTileItem& base;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
