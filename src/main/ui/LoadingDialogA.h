#pragma once
#include "Vocabulary.h"
#include "platform/drawing/Shape.h"

namespace client::ui {

// The ring of dots that whoever waits looks at, around its own origin. Its owner turns it.
class LoadingDialogA : public platform::drawing::Shape {
protected:
    void setUp() override;
};

}  // namespace client::ui
