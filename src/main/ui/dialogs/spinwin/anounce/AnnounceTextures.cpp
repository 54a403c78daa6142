#include "main/ui/dialogs/spinwin/anounce/AnnounceTextures.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/textures/DrawnAsset.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceMegaBigWinDialog.h"
#include "main/ui/dialogs/spinwin/anounce/FeatureAnnouncements.h"
#include "main/ui/dialogs/spinwin/anounce/WinAnnouncements.h"

namespace client::ui::dialogs::spinwin::anounce {

namespace {

template <class D, class... Args>
void keepTexturesOf(Args... args) {
    const AnnounceTextures textures = create<D>(args...)->setupGlobalTextures(sharedFrom(Core::persistanttextureGroup));
    Gui::cacheLookup[typeid(D)] = std::make_shared<AnnounceTextures>(textures);
}

}  // namespace

void AnnounceTextures::prerender() {
    textures::DrawnAsset::sharedTexture(AnnounceTextDialog::BURST);
    keepTexturesOf<AnnounceMegaBigWinDialog>(1, 0);
    keepTexturesOf<AnnounceSuperWinDialog>(1, 0);
    keepTexturesOf<AnnounceBigWinDialog>(1, 0);
    keepTexturesOf<AnnounceNegativeWinDialog>(1);
    keepTexturesOf<AnnouncePrizeDialog>();
}

}  // namespace client::ui::dialogs::spinwin::anounce
