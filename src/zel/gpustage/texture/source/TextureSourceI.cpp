/*
 * Starts the debug record with the class name; sources such as TextSource add their own entries.
 */
#include "zel/gpustage/texture/source/TextureSourceI.h"

#include "base/ClassName.h"

namespace zel::gpustage::texture::source {

base::Value TextureSourceI::getDebugInfo() const {
    return base::Value::object({{"type", base::className(*this)}});
}

}  // namespace zel::gpustage::texture::source
