/*
 * Draws itself as a grey-tinted quad if it is visible and the process's renderFreeze() agrees; a
 * hidden one never asks.
 */
#include "zel/gpustage/s2d/Freeze2d.h"

#include "zel/gpustage/RenderProcess.h"

namespace zel::gpustage::s2d {

Freeze2d::Freeze2d() : Quad2d(0, 0) {
    setColor(0.6, 0.6, 0.6);
}

void Freeze2d::render(RenderProcess& process) {
    if (_visible && process.renderFreeze(*this)) Quad2d::render(process);
}

}  // namespace zel::gpustage::s2d
