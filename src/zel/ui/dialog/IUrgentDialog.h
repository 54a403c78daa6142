#pragma once

namespace zel::ui::dialog {

// A dialog that only others of its kind may cover: a failure that the player has to answer before anything else works,
// and what he opens from there.
class IUrgentDialog {
public:
    virtual ~IUrgentDialog() = default;
};

}  // namespace zel::ui::dialog
