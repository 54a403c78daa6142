#pragma once
#include "zel/layout/core/UIGroup.h"

namespace zel::layout::core {

// The group that nearly every view is: as big as its children, or of a fixed size, or filling its own group. Children
// stand where they are attached; those that are not, where the box aligns them. An alignment takes effect with the next
// change of a size.
class UIBox : public UIGroup {
public:
    using UIGroup::UIGroup;

    void setFillMode(bool fillWidth = true, bool fillHeight = true);
    void setAlign(unsigned alignH, unsigned alignV) { _alignH = alignH, _alignV = alignV; }
    void setAlignH(unsigned alignH) { _alignH = alignH; }
    void setAlignV(unsigned alignV) { _alignV = alignV; }

    // Draws a child above the others; its place in the layout stays.
    void bringToTop(UIObject& object);

    double getExpandWidth() const override { return _fillWidth ? 0 : _calcWidth; }
    double getExpandHeight() const override { return _fillHeight ? 0 : _calcHeight; }

    void processSize() override;
    void processParentSize() override;

protected:
    virtual void updateWidth();
    virtual void updateHeight();
    void processChildrenPosition() override;
    virtual void processChildrenX();
    virtual void processChildrenY();

    // Where something begins on one axis, within the room for it.
    static double startOf(unsigned align, double offset, double room, double size);

    unsigned _alignH = CENTER;
    unsigned _alignV = CENTER;

private:
    void tellChildrenSize();

    bool _fillWidth = false;
    bool _fillHeight = false;
};

}  // namespace zel::layout::core
