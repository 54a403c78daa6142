#pragma once
#include "Vocabulary.h"
#include "main/theming/StyleIds.h"

namespace client::theming::chrome {

struct TitleLook {
    double innerBorderWidth = 0;  // of its dialog
    double mostWidth = 0;         // to which that may widen, so that a long title need not shrink
    std::shared_ptr<UIObject> leftUI{};
    std::shared_ptr<UIObject> rightUI{};
    std::string dialogId{};  // the full class name: rows for one dialog alone begin with it
    StyleContexts contexts{};
};

// The title bar of a dialog.
class ITitleUI {
public:
    virtual ~ITitleUI() = default;

    virtual void setText(const std::string& text) = 0;  // as it is, not translated
    virtual std::shared_ptr<UIObject> getUI() = 0;
};

}  // namespace client::theming::chrome

using client::theming::chrome::ITitleUI;
using client::theming::chrome::TitleLook;
