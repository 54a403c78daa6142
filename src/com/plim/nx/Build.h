#pragma once

namespace com::plim::nx {

// A target without the native extensions gets a build of these wrappers that never opens one: every call does nothing,
// every query answers nothing.
#ifdef VQ_WITHOUT_EXTENSIONS
inline constexpr bool HAS_EXTENSIONS = false;
#else
inline constexpr bool HAS_EXTENSIONS = true;
#endif

}  // namespace com::plim::nx
