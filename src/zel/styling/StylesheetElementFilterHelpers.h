#pragma once
#include "platform/drawing/Filter.h"
#include "zel/styling/StyleSheet.h"

namespace zel::styling {

// Makes text effects of a sheet's filters.
class StylesheetElementFilterHelpers {
public:
    // What the sheet leaves out comes from `existing`, if it is an effect of the same kind, or is the default. An
    // unknown type is an Error.
    static platform::drawing::Filter getBitmapFilter(const StyleSheetElementFilter& filter,
                                                     const platform::drawing::FilterList& existing = {});

    // Every parameter of a type, as it is when a sheet leaves it out.
    static base::Value getDefaultsAsObject(const std::string& type);
};

}  // namespace zel::styling
