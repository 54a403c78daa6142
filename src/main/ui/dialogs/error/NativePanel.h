#pragma once
#include "Vocabulary.h"
#include "platform/drawing/DisplayContainer.h"

namespace client::ui::dialogs::error {

// The last resort, for when the GPU's picture has failed or is not there yet: a title, a text and one button, drawn by
// the platform. Whoever shows it lays it over the stage; nothing takes it away again.
class NativePanel : public platform::drawing::DisplayContainer {
public:
    std::shared_ptr<DisplayObject> getDisplay() { return sharedFrom(this); }
    void show();  // in the middle of the screen's safe area

protected:
    NativePanel(std::string title, std::string body, std::string buttonLabel, double extraWidth = 0);

    void setUp() override;
    virtual void clickH() = 0;

private:
    std::shared_ptr<DisplayObject> createButton();

    const std::string _title;
    const std::string _body;
    const std::string _buttonLabel;
    const double _extraWidth;
};

}  // namespace client::ui::dialogs::error
