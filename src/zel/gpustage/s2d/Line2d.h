#pragma once
#include <vector>

#include "platform/drawing/Shape.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/math/Vector2d.h"

namespace zel::gpustage::texture::source {
class TextureSourceI;
}

namespace zel::gpustage::s2d {

// A line through points, with round corners and, where wanted, round ends. The texture runs across its width: one that
// fades at both edges gives a soft stroke.
class Line2d : public Quad2d {
public:
    // A half turn is made of `quality` corners.
    Line2d(std::shared_ptr<texture::CoreTexture> texture, double thickness, double quality = 10, bool startCap = true,
           bool endCap = true);

    static std::shared_ptr<texture::source::TextureSourceI> createBasicSource(double thickness, std::uint32_t color,
                                                                              double alpha = 1);
    // With other colours across the width.
    static std::shared_ptr<texture::source::TextureSourceI> createSource(
        double thickness, std::vector<platform::drawing::Shape::Stop> stops);

    void addPoint(double x, double y);
    void addPath(const std::vector<math::Vector2d>& vList);
    void clear();

    void render(RenderProcess& process) override;
    bool hitTest(HitTestProcess&, bool /*singleHit*/) override { return false; }

protected:
    void updateUVList() override {}  // built from the points
    void updatePositionList() override {}

private:
    using Vector = math::Vector2d;
    // A corner and its place across the texture.
    struct Corner {
        Vector at;
        double u;
    };
    // An arc about a point, starting at an angle.
    struct Arc {
        Vector middle;
        double from;
        double direction;
        double sweep;
    };

    void changed();
    void build();
    void addQuad(const Corner& first, const Corner& second, const Corner& third, const Corner& fourth);
    void addFan(const Corner& apex, const Arc& arc, double rimU);
    void addCap(const Vector& point, const Vector& normal, double direction);

    double _halfThickness;
    double _curveAngle;
    bool _startCap;
    bool _endCap;
    std::vector<Vector> _pointList;
};

}  // namespace zel::gpustage::s2d
