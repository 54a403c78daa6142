#pragma once
#include <string>

#include "base/geom/Matrix4.h"

namespace zel::helper {

class MatrixHelper {
public:
    static std::string toNiceString(const base::geom::Matrix4& matrix);  // a line a row, for the log

    // Turns a card over: half a turn about the vertical axis.
    static base::geom::Matrix4 flipYMatrix();
};

}  // namespace zel::helper
