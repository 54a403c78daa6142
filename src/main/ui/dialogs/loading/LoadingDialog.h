#pragma once
#include "main/ui/dialogs/GameDialog.h"

namespace client::ui::dialogs::loading {

// The bare spinner, for a wait that its owner ends. It fades in late: a short wait shows only the shade.
class LoadingDialog : public GameDialog {
public:
    explicit LoadingDialog(std::string id = {});  // names it in the log

    void initialise() override;
    void close() override;  // also before it has opened

private:
    void endClose() override;
    void tick(double dt) override;

    const std::string _id;
    GameTween _fade = GameTween::fromTo(0, 1, 0.5);
};

}  // namespace client::ui::dialogs::loading
