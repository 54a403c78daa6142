#include "main/ui/dialogs/fiverow/FiveRowDialog.h"

#include "main/ui/FontCore.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"

namespace client::ui::dialogs::fiverow {

using spinwin::anounce::GoldLettering;

void FiveRowDialog::initialise() {
    constexpr double TIMES_SIZE = 40;
    enableDefaultClose();
    const auto symbol = create<UIQuad>(GpuHelper::quad2dFromTexture(_symbol));
    const TextStyle style(FontCore::olijoBoldFont, TIMES_SIZE, GoldLettering::COLOR,
                          GoldLettering::outlined(TIMES_SIZE));
    const auto picture = zel::layout::core::with(
        create<UIBox>(), {anchor({themeHelper().picture("dialogs.chestOpen.ChestStarburst")}), symbol,
                          anchor({text("x5", style)}, {symbol->getWidth() / 2, symbol->getHeight() / 3})});
    picture->setPadding(120, 16);
    initTitleDialog(column(6, {heading(local("Fantastic!")), picture, row(30, {button(local("Skip"), closing())})}),
                    "5 IN A ROW!", {.hasCloseButton = true});
}

}  // namespace client::ui::dialogs::fiverow
