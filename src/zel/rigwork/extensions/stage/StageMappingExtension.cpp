/*
 * Maps the view's native stage after initialising, when the view can be looked up; a context
 * without a view gets no stage mapping.
 */
#include "zel/rigwork/extensions/stage/StageMappingExtension.h"

#include "platform/window/NativeStage.h"

namespace zel::rigwork::extensions::stage {

void StageMappingExtension::extend(::rigwork::Context& context) {
    context.afterInitializing([&injector = context.injector()] {
        if (!injector.hasMapping<::rigwork::IContextView>()) return;
        injector.mapValue(injector.getInstance<::rigwork::IContextView>().stage());
    });
}

}  // namespace zel::rigwork::extensions::stage
