#pragma once
#include "Vocabulary.h"
#include "main/background/AbstractBgUIBox.h"

namespace theme::views {

// The queen's salon during the start, and a calmer room between two curtains once the lobby stands in front of it.
class VQBgUIBox : public client::background::AbstractBgUIBox {
public:
    void changeBackground() override;
    void draw() override;

private:
    std::shared_ptr<Quad2d> addPicture(const char* id);

    std::shared_ptr<Quad2d> _leftCurtain;
    std::shared_ptr<Quad2d> _rightCurtain;
};

}  // namespace theme::views
