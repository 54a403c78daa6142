#pragma once
#include "Vocabulary.h"

namespace client::ui::tabs {

class ITabPageHolder;

// A page of a tabbed dialog. It starts hidden; its mediator shows it.
class ITabPageView {
public:
    virtual ~ITabPageView() = default;

    virtual void initialise(TextureGroup& textureGroup) = 0;  // once, with its holder's group
    virtual std::shared_ptr<UIBox> getUI() = 0;
    virtual Promise<bool> validate() = 0;  // resolved if the page may be left, rejected if not
    virtual std::string getID() const = 0;
    virtual std::string getTabName() const = 0;
    virtual std::string getTabIcon() const = 0;  // of SpecialisedButtonTypes
    virtual std::shared_ptr<ITabPageHolder> dialog() const = 0;
    virtual void dialog(std::weak_ptr<ITabPageHolder> holder) = 0;
    virtual bool hidden() const = 0;  // it has no tab, and lights that of the first page with its name
    virtual void destroy() = 0;
};

}  // namespace client::ui::tabs
