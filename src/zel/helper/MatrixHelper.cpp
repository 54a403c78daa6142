/*
 * Writes a 4 by 4 matrix as text and builds the one that turns a card over.
 */
#include "zel/helper/MatrixHelper.h"

#include "base/Number.h"

namespace zel::helper {

std::string MatrixHelper::toNiceString(const base::geom::Matrix4& matrix) {
    std::string text;
    for (std::size_t row = 0; row < 4; ++row) {
        for (std::size_t column = 0; column < 4; ++column) {
            if (column > 0) text += '\t';
            // Columns lie one after another in `m`: row 1, column 2 is m[9].
            text += base::number::toFixed(matrix.m[column * 4 + row], 4);
        }
        if (row < 3) text += '\n';
    }
    return text;
}

base::geom::Matrix4 MatrixHelper::flipYMatrix() {
    base::geom::Matrix4 matrix;
    // Negating x and z together is a rotation; negating one alone would mirror the picture.
    matrix.prependScale(-1, 1, -1);
    return matrix;
}

}  // namespace zel::helper
