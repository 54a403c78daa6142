#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs {

// The hostess at the left of a dialog's frame, `inner` being the room inside it. She may reach out over its upper and
// left edges, and sinks into its shade below. The dialog's content leaves her place free: UIObjectIDs::NEW_MACHINE_BOX.
std::shared_ptr<UIBox> createHostessLayer(TextureGroup& textureGroup, Point inner);

}  // namespace client::ui::dialogs
