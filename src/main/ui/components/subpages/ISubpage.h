#pragma once
#include "Vocabulary.h"

namespace client::ui::components::subpages {

// One of a series of pages. It has content only between activate() and deactivate().
class ISubpage {
public:
    virtual ~ISubpage() = default;

    // The group is the page's alone.
    virtual void activate(std::shared_ptr<TextureGroup> textureGroup, double maxWidth, double maxHeight) = 0;
    virtual void deactivate() = 0;
    virtual void clean() = 0;                  // frees its textures
    virtual std::string getTitle() const = 0;  // not yet translated
    virtual std::shared_ptr<UIBox> getUI() = 0;
    virtual void destroy() = 0;
};

}  // namespace client::ui::components::subpages
