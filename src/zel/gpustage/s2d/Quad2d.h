#pragma once
#include <vector>

#include "zel/gpustage/s2d/Display2d.h"

namespace zel::gpustage::s2d {

// The basic sprite: a rectangle with one texture stretched over it.
class Quad2d : public Display2d {
public:
    Quad2d(double width, double height, std::shared_ptr<texture::CoreTexture> texture = nullptr);

    double getWidth() const { return _width; }  // the base dimensions, not scaled
    double getHeight() const { return _height; }
    void setBaseDimensions(double width, double height);
    virtual void setDimensions(double width, double height);  // by the scale
    void scaleQuad2dToSize(double maxWidth, double maxHeight);

    void setTexture(std::shared_ptr<texture::CoreTexture> texture) { _texture = std::move(texture); }
    const std::shared_ptr<texture::CoreTexture>& getTexture() const { return _texture; }
    std::shared_ptr<texture::CoreTexture> getPrimaryTexture() const override { return _texture; }

    // Shows only this part of the quad, in place.
    void setSubRect2(double x, double y, double width, double height);
    void setSubRect(const std::optional<base::geom::Rectangle>& rect) override;

    void render(RenderProcess& process) override;
    bool hitTest(HitTestProcess& process, bool singleHit) override;

protected:
    struct Vertex {
        base::geom::Point3 position;
        float u = 0;
        float v = 0;
    };

    void setUp() override;
    virtual void updateUVList();
    virtual void updatePositionList();
    void setPieceUV(std::size_t piece, double left, double top, double right, double bottom);
    void setPiecePosition(std::size_t piece, double left, double top, double right, double bottom);
    void draw(RenderProcess& process, const base::geom::Matrix4& transform);

    std::shared_ptr<texture::CoreTexture> _texture;
    double _width;
    double _height;
    std::vector<Vertex> _vertices;  // top-left, bottom-left, top-right, bottom-right of each piece
};

}  // namespace zel::gpustage::s2d
