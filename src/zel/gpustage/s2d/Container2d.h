#pragma once
#include <vector>

#include "zel/gpustage/s2d/Display2d.h"

namespace zel::gpustage {
class RenderBatch;
}

namespace zel::gpustage::s2d {

class Quad2d;

// Children drawn bottom to top, with optional clipping, masking and flattening. A flattened container keeps its picture
// until its structure changes: whoever moves or recolours something below it invalidates it.
class Container2d : public Display2d, public ContainerI {
public:
    ~Container2d() override;

    // The node leaves its container first; a listener who then puts it elsewhere has the last word.
    void addChild(std::shared_ptr<CoreDisplay> display, int index = -1) override;
    void removeChild(CoreDisplay& display) override;
    void removeChildren() override;
    // On top, too, but a child that moves up never leaves the tree.
    void raiseChild(const std::shared_ptr<CoreDisplay>& display);
    bool contains(const CoreDisplay& display) const;
    bool isWithin(const CoreDisplay& display) const override;
    int getChildCount() const { return static_cast<int>(_children.size()); }
    const std::vector<std::shared_ptr<CoreDisplay>>& getChildren() const { return _children; }

    base::geom::Matrix4 getGlobalTransform(const base::geom::Matrix4* childTransform = nullptr) override {
        return CoreDisplay::getGlobalTransform(childTransform);
    }
    void setRoot(ContainerI* root, RootChange& change) override;
    void forgetRoot() override;
    void findById(const std::string& id, std::vector<std::shared_ptr<CoreDisplay>>& found) override;

    // An explicit touch area; without one the container is hit where a visible node below it is.
    void setTounchBounds(const std::optional<base::geom::Rectangle>& bounds) { _touchBounds = bounds; }
    const std::optional<base::geom::Rectangle>& getTouchBounds() const { return _touchBounds; }
    void setScissorRectangle(const std::optional<base::geom::Rectangle>& rectangle);
    const std::optional<base::geom::Rectangle>& getScissorRectangle() const { return _scissorRectangle; }
    void setMask(std::shared_ptr<Quad2d> mask, bool inverted = false);
    bool hasMask() const { return _mask != nullptr; }

    void flatten();
    void unflatten();
    void setFlattenParent(ContainerI* flattenParent) override;
    void invalidateFlattenParents() override;
    void invalidateFlattenChildren() override;
    void invalidateBatch(int renderId) override;

    void setTouch(bool touchEnabled, bool blockTouch = true) override;
    void tempDisableTouch(const Ids& exclusions) override;
    void setTempBlockTouch() override;
    void restoreTempBlockTouch() override;
    void darkenChildren(const Ids& exclusions, double amount = 0.6) override;
    void removeDarkening() override;

    void render(RenderProcess& process) override;
    bool hitTest(HitTestProcess& process, bool singleHit) override;

protected:
    void drawContent(RenderProcess& process);  // all but the container's own transform

private:
    void dropCache();
    void detach(CoreDisplay& child, RootChange& change);

    std::vector<std::shared_ptr<CoreDisplay>> _children;
    std::optional<base::geom::Rectangle> _scissorRectangle;
    std::optional<base::geom::Rectangle> _touchBounds;
    std::shared_ptr<Quad2d> _mask;
    bool _maskInverted = false;
    bool _flatten = false;
    std::vector<RenderBatch*> _flattenBatches;  // the traversal's: it says when they go
};

}  // namespace zel::gpustage::s2d
