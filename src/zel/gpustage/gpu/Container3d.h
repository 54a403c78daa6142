#pragma once
#include "zel/gpustage/gpu/Display3d.h"
#include "zel/gpustage/s2d/Container2d.h"

namespace zel::gpustage::gpu {

// Children that turn and move in space together. Touches, searches and what is set for a whole tree reach none of them.
class Container3d : public Display3d, public ContainerI {
public:
    Container3d() { _content->setParent(this); }
    ~Container3d() override;

    void turn(double degrees);  // about its vertical axis; at 180 its back shows

    void addChild(std::shared_ptr<CoreDisplay> display, int index = -1) override;
    void removeChild(CoreDisplay& display) override { _content->removeChild(display); }
    void removeChildren() override { _content->removeChildren(); }
    bool contains(const CoreDisplay& display) const { return _content->contains(display); }
    bool isWithin(const CoreDisplay& display) const override;
    int getChildCount() const { return _content->getChildCount(); }

    void setScissorRectangle(const std::optional<base::geom::Rectangle>& rectangle);
    virtual void setMask(std::shared_ptr<s2d::Quad2d> mask, bool inverted = false);

    base::geom::Matrix4 getGlobalTransform(const base::geom::Matrix4* childTransform = nullptr) override {
        return CoreDisplay::getGlobalTransform(childTransform);
    }
    void setRoot(ContainerI* root, RootChange& change) override;
    void forgetRoot() override;
    void setFlattenParent(ContainerI* flattenParent) override;
    void invalidateFlattenParents() override { Display3d::invalidateFlattenParents(); }
    void invalidateFlattenChildren() override { _content->invalidateFlattenChildren(); }
    void invalidateBatch(int /*renderId*/) override {}  // it keeps none
    void darkenChildren(const Ids&, double /*amount*/ = 0.6) override {}

    void render(RenderProcess& process) override;

protected:
    void drawContent(RenderProcess& process);  // all but the container's own transform

private:
    const std::shared_ptr<s2d::Container2d> _content = base::create<s2d::Container2d>();
};

}  // namespace zel::gpustage::gpu
