#pragma once
#include "Vocabulary.h"
#include "main/background/AbstractBgUIBox.h"

namespace theme::views {

// The queen's salon during the start, and a calmer room once the lobby stands in front of it.
class VQBgUIBox : public client::background::AbstractBgUIBox {
public:
    void changeBackground() override;
    void draw() override;

private:
    bool _isCalm = false;
};

}  // namespace theme::views
