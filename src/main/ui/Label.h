#pragma once
#include "Vocabulary.h"

namespace client::ui {

// A text in a scene, placed by its middle. It shrinks to `fitWidth`, if it has one, and breaks only where its words do.
class Label : public Text2d {
public:
    Label(std::shared_ptr<TextureGroup> textures, const std::string& words, const TextStyle& style, Point middle = {},
          double fitWidth = 0);

    void write(const std::string& words);  // in place of what it says

protected:
    void setUp() override;

private:
    const std::string _firstWords;
};

}  // namespace client::ui

using client::ui::Label;
