#pragma once

struct _cairo;

// Puts display objects on a Cairo context with everything that is theirs: alpha, colour transform, mask and filters.
namespace platform::drawing {

class Bitmap;
class DisplayObject;

// In the context's own coordinates, so without the object's place.
void drawHere(DisplayObject& object, _cairo* context);

// At its place among its parent's coordinates; nothing if it is hidden or a mask.
void drawPlaced(DisplayObject& object, _cairo* context);

// Pixels at their own size, with the top-left corner at 0, 0.
void drawPixels(const Bitmap& bitmap, bool smoothing, _cairo* context);

}  // namespace platform::drawing
