#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/GameDialog.h"
#include "main/ui/dialogs/logo/ILogoLoadingContent.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"

namespace client::ui::dialogs::logo {

// The splash that hides the start until the first screen is ready. A line of text shows that the program is alive; when
// that takes long, a bar shows how far it has come.
class AbstractLogoLoadingDialog : public GameDialog, public ILogoLoadingDialog {
public:
    static constexpr double DOT_INCREMENT_SECONDS = 0.5;
    static constexpr double SECONDS_BEFORE_BAR_SHOWS = 15;

    void close() override { GameDialog::close(); }
    void setProgress(double progress) override;
    void initialise() override;

protected:
    virtual std::unique_ptr<ILogoLoadingContent> createLogoLoadingContent();
    void processBounds() override;
    void tick(double dt) override;
    virtual void updateTheLoadingMessage(double dt);
    void destroy() override;

    TextureGroup* _bgTextureGroup = nullptr;  // that of every screen
    std::string _status = "Loading.";

private:
    std::unique_ptr<ILogoLoadingContent> _content;
    int _dotCount = 0;
    double _dotTimer = 0;
    double _totalTime = 0;
};

}  // namespace client::ui::dialogs::logo
