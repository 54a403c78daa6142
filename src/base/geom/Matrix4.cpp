/*
 * Builds simple translation, scale and turn matrices, multiplies them onto a Matrix4 from either
 * side, and inverts one by elimination. The helpers start from the identity, which a default
 * Matrix4 holds, and set only the entries that differ. A prepended step acts on a point before
 * those already in the matrix, an appended one after them. The inversion works on a copy in double
 * and rounds to float only when it writes the result.
 */
#include "base/geom/Matrix4.h"

#include <cmath>

namespace base::geom {

namespace {

Matrix4 translation(double x, double y, double z) {
    Matrix4 matrix;
    matrix.m[12] = static_cast<float>(x);
    matrix.m[13] = static_cast<float>(y);
    matrix.m[14] = static_cast<float>(z);
    return matrix;
}

Matrix4 scaling(double x, double y, double z) {
    Matrix4 matrix;
    matrix.m[0] = static_cast<float>(x);
    matrix.m[5] = static_cast<float>(y);
    matrix.m[10] = static_cast<float>(z);
    return matrix;
}

// A turn from the axis `from` towards the axis `to`.
Matrix4 turn(std::size_t from, std::size_t to, double radians) {
    // With from 0 and to 1, sine lands in m[1] and -sine in m[4], so a quarter turn takes (1, 0)
    // to (0, 1).
    const auto cosine = static_cast<float>(std::cos(radians));
    const auto sine = static_cast<float>(std::sin(radians));
    Matrix4 matrix;
    matrix.m[from * 4 + from] = cosine;
    matrix.m[from * 4 + to] = sine;
    matrix.m[to * 4 + from] = -sine;
    matrix.m[to * 4 + to] = cosine;
    return matrix;
}

}  // namespace

void Matrix4::prependTranslation(double x, double y, double z) {
    prepend(translation(x, y, z));
}
void Matrix4::prependScale(double x, double y, double z) {
    prepend(scaling(x, y, z));
}
void Matrix4::prependRotationY(double radians) {
    // The order 2, 0 turns z towards x: a quarter turn takes (0, 0, 1) to (1, 0, 0). Swapping the
    // two would reverse the direction.
    prepend(turn(2, 0, radians));
}
void Matrix4::prependRotationZ(double radians) {
    prepend(turn(0, 1, radians));
}
void Matrix4::appendTranslation(double x, double y, double z) {
    append(translation(x, y, z));
}
void Matrix4::appendScale(double x, double y, double z) {
    append(scaling(x, y, z));
}

Matrix4 Matrix4::inverted() const {
    // Gauss-Jordan with the largest pivot; a matrix without an inverse gives zeros.
    double a[4][8] = {};
    for (int row = 0; row < 4; ++row) {
        // m is stored by columns, while the work array is indexed by row first. Its right half
        // starts as the identity and ends as the inverse.
        for (int column = 0; column < 4; ++column) a[row][column] = m[static_cast<std::size_t>(column * 4 + row)];
        a[row][4 + row] = 1;
    }
    Matrix4 inverse;
    for (int i = 0; i < 4; ++i) {
        int pivot = i;
        for (int row = i + 1; row < 4; ++row) {
            if (std::abs(a[row][i]) > std::abs(a[pivot][i])) pivot = row;
        }
        if (a[pivot][i] == 0) {
            inverse.m.fill(0);
            return inverse;
        }
        for (int column = 0; column < 8; ++column) std::swap(a[i][column], a[pivot][column]);
        const double scale = 1 / a[i][i];
        for (double& entry : a[i]) entry *= scale;
        for (int row = 0; row < 4; ++row) {
            if (row == i) continue;
            // Kept aside, because the loop below overwrites a[row][i] while later columns still
            // need the factor.
            const double factor = a[row][i];
            for (int column = 0; column < 8; ++column) a[row][column] -= factor * a[i][column];
        }
    }
    for (int row = 0; row < 4; ++row) {
        for (int column = 0; column < 4; ++column) {
            inverse.m[static_cast<std::size_t>(column * 4 + row)] = static_cast<float>(a[row][4 + column]);
        }
    }
    return inverse;
}

}  // namespace base::geom
