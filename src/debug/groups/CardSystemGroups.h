#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// The menu that leads from one part of the boxes, cards and stickers to another.
class CardSystemGroup : public ToolGroup {
public:
    CardSystemGroup();
};

// Most of their tools change the player on the server, and start the program anew to show him so.

class ChestReadyGroup : public ToolGroup {
public:
    ChestReadyGroup();
};

class QuestsGroup : public ToolGroup {
public:
    QuestsGroup();
};

class StickerGroup : public ToolGroup {
public:
    StickerGroup();
};

}  // namespace debug::groups
