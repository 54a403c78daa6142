#pragma once
#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::gpustage::s2d {

// A picture whose borders keep their size while its centre stretches: panels, buttons, frames. The borders follow
// setScale() and setDimensions(); setScaleX() and setScaleY() stretch them with the rest.
class QuadSlice2d : public Quad2d {
public:
    // The slices are measured on the base dimensions, normally the texture's own size.
    QuadSlice2d(double width, double height, double sliceL, double sliceT, double sliceR, double sliceB,
                std::shared_ptr<texture::CoreTexture> texture = nullptr);

    void setScale(double x, double y) override;
    void render(RenderProcess& process) override;

protected:
    void updateUVList() override;
    void updatePositionList() override;

private:
    double _sliceL;
    double _sliceT;
    double _sliceR;
    double _sliceB;
};

}  // namespace zel::gpustage::s2d
