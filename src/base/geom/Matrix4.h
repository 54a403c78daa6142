#pragma once
#include <array>

#include "base/geom/Point.h"

namespace base::geom {

struct Point3 {
    float x = 0;
    float y = 0;
    float z = 0;

    bool operator==(const Point3&) const = default;
};

// A 4x4 matrix for points as columns, in single precision as the GPU takes it: entry (row, column) stands at
// column * 4 + row. To prepend a matrix means that it is applied to a point first.
struct alignas(16) Matrix4 {
    using Column [[gnu::vector_size(16)]] = float;

    std::array<float, 16> m{1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1};

    bool operator==(const Matrix4&) const = default;

    Matrix4 operator*(const Matrix4& first) const {  // `first` is applied first
        Matrix4 product;
        const Column* own = reinterpret_cast<const Column*>(m.data());
        Column* result = reinterpret_cast<Column*>(product.m.data());
        for (int column = 0; column < 4; ++column) {
            const float* f = first.m.data() + column * 4;
            result[column] = own[0] * f[0] + own[1] * f[1] + own[2] * f[2] + own[3] * f[3];
        }
        return product;
    }

    void prepend(const Matrix4& first) { *this = *this * first; }
    void append(const Matrix4& last) { *this = last * *this; }
    void prependTranslation(double x, double y, double z = 0);
    void prependScale(double x, double y, double z = 1);
    void prependRotationZ(double radians);  // turns the x axis towards the y axis
    void prependRotationY(double radians);
    void appendTranslation(double x, double y, double z = 0);
    void appendScale(double x, double y, double z = 1);

    // Affine: the last row is not applied.
    Point3 transform(const Point3& p) const {
        return {m[0] * p.x + m[4] * p.y + m[8] * p.z + m[12], m[1] * p.x + m[5] * p.y + m[9] * p.z + m[13],
                m[2] * p.x + m[6] * p.y + m[10] * p.z + m[14]};
    }
    Point transform(const Point& p) const { return {m[0] * p.x + m[4] * p.y + m[12], m[1] * p.x + m[5] * p.y + m[13]}; }

    // Worked out in double precision, so that a node scaled to almost nothing still has one.
    Matrix4 inverted() const;
};

}  // namespace base::geom
