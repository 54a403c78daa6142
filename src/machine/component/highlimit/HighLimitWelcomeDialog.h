#pragma once
#include "machine/Forward.h"
#include "main/ui/dialogs/PopupDialog.h"

namespace machine::component::highlimit {

struct HighLimitDialogViewModel {
    std::int64_t minbet = 0;
    std::int64_t maxbet = 0;  // that the player's level allows
    std::shared_ptr<CoreTexture> background;
    std::weak_ptr<TextureGroup> machineTextureGroup;  // he may leave while the dialog waits
    std::string machineIdName;
};

// The smallest and the largest bet, on the machine's own picture and placed by its own style sheet. Any tap closes it.
class HighLimitWelcomeDialog : public PopupDialog {
public:
    explicit HighLimitWelcomeDialog(HighLimitDialogViewModel viewModel) : _viewModel(std::move(viewModel)) {
        _pausesMachine = true;
    }

    void initialise() override;

protected:
    void startClose(bool animated = false) override;

private:
    std::shared_ptr<UIObject> createBackground();
    std::shared_ptr<UIObject> createPrice(const std::string& columnId, const std::string& textId, std::int64_t amount);
    void touchH(const SwipeEvent& event);

    const HighLimitDialogViewModel _viewModel;
};

}  // namespace machine::component::highlimit
