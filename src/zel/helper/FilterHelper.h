#pragma once
#include <string>
#include <vector>

#include "platform/drawing/Filter.h"

namespace platform::drawing {
class DisplayObject;
}

namespace zel::helper {

// Filters measure in pixels: whoever draws at another scale scales them first, and restores them after the drawing.
class FilterHelper {
public:
    using DisplayObject = platform::drawing::DisplayObject;
    using Filter = platform::drawing::Filter;
    using FilterList = platform::drawing::FilterList;
    struct Record {
        DisplayObject* display;
        FilterList filters;
    };
    using RestoreData = std::vector<Record>;

    static Filter createScaledFilter(Filter filter, double scale);
    // For the object and all that is in it. Records are added to those given.
    static RestoreData scaleFilters(DisplayObject& display, double scale, RestoreData restoreData = {});
    static void restoreFilters(const RestoreData& restoreData);
    static void removeFilters(DisplayObject& display);

    // As the source text that makes them, for the developer's tools.
    static std::vector<std::string> filtersToCode(const FilterList& filterList);
};

}  // namespace zel::helper
