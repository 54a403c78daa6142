#pragma once
#include <initializer_list>
#include <vector>

#include "zel/layout/core/UIObject.h"

namespace zel::layout::core {

class UIObjectEvent;

// An object that holds others, in a display container of its own: moving the group moves that container alone. The
// children's places are worked out again only when a size on the way to them has changed.
class UIGroup : public UIObject {
public:
    using Container = std::shared_ptr<gpustage::s2d::Container2d>;
    using ChildList = std::vector<std::shared_ptr<UIObject>>;

    // Without a container the group makes its own.
    explicit UIGroup(Container container = nullptr, std::string id = {});
    ~UIGroup() override;

    // What was added to this group or to one below it, or removed from there.
    signals::Signal<const UIObjectEvent&> signalLayout;

    // Sides left out follow: top as left, right as left, bottom as top.
    void setPadding(double left, double top = UNSET, double right = UNSET, double bottom = UNSET);
    void setPaddingL(double padding);
    void setPaddingT(double padding);
    void setPaddingR(double padding);
    void setPaddingB(double padding);
    double getLeftPadding() const { return _paddingL; }
    double getRightPadding() const { return _paddingR; }
    double getTopPadding() const { return _paddingT; }
    double getInnerWidth() const { return _calcWidth - _paddingL - _paddingR; }
    double getInnerHeight() const { return _calcHeight - _paddingT - _paddingB; }
    void fixSize() { setFixedSize(_calcWidth, _calcHeight); }

    // At a place in the order of layout, which is that of drawing too; -1 puts it last. It leaves its group first;
    // a listener who then puts it elsewhere has the last word.
    void addChild(std::shared_ptr<UIObject> object, int index = -1);
    void removeChild(UIObject& object);
    void removeChildren();
    bool hasChild(const UIObject& object) const { return object.getParent() == this; }
    const std::shared_ptr<UIObject>& getChildAtIndex(int index) const {
        return _childList.at(static_cast<std::size_t>(index));
    }
    int getChildIndex(const UIObject& object) const;  // -1: not a child
    int getChildCount() const { return static_cast<int>(_childList.size()); }
    const ChildList& childList() const { return _childList; }

    gpustage::s2d::Container2d* getContainer() const override { return _container.get(); }
    base::geom::Point getContainerPosition() const;
    base::geom::Point getGlobalPosition() const override;

    void processSize() override;
    void processPosition() override;

protected:
    // Works out where the children are.
    virtual void processChildrenPosition() {}

    ChildList _childList;
    double _paddingL = 0;
    double _paddingT = 0;
    double _paddingR = 0;
    double _paddingB = 0;
    bool _containerValid = false;  // the children are where they belong

private:
    bool isWithin(const UIObject& object) const;
    std::shared_ptr<UIObject> takeOut(int index);
    void announce(const UIObjectEvent& event);

    const Container _container;
};

// A screen written as the tree that it is:
//
//     const auto screen = with(create<UIVBox>("Screen"), {
//         with(create<UIHBox>("Header"), {icon, title}),
//         body,
//     });
template <std::derived_from<UIGroup> G>
std::shared_ptr<G> with(std::shared_ptr<G> group, std::initializer_list<std::shared_ptr<UIObject>> children) {
    for (const std::shared_ptr<UIObject>& child : children) group->addChild(child);
    return group;
}

}  // namespace zel::layout::core
