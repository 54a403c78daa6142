/*
 * Draws the textures of chosen announcement classes before they are needed, one class a call, so
 * that the work can be spread out.
 */
#include "main/ui/dialogs/spinwin/anounce/AnnounceTextures.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/textures/DrawnAsset.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceMegaBigWinDialog.h"
#include "main/ui/dialogs/spinwin/anounce/FeatureAnnouncements.h"
#include "main/ui/dialogs/spinwin/anounce/WinAnnouncements.h"

namespace client::ui::dialogs::spinwin::anounce {

namespace {

// False if they are there.
template <class D, class... Args>
bool keepTexturesOf(Args... args) {
    if (Gui::cacheLookup.contains(typeid(D))) return false;
    // This dialog is made only to draw and is then dropped. Its textures go into the persistent
    // group, under the same type key that initialise looks up.
    const AnnounceTextures textures = create<D>(args...)->setupGlobalTextures(sharedFrom(Core::persistanttextureGroup));
    Gui::cacheLookup[typeid(D)] = std::make_shared<AnnounceTextures>(textures);
    return true;
}

}  // namespace

bool AnnounceTextures::prerenderNext() {
    textures::DrawnAsset::sharedTexture(AnnounceTextDialog::BURST);
    textures::DrawnAsset::sharedTexture(AnnounceTextDialog::RAYS);
    // The chain stops at the first class that had to be drawn: with two already cached, a call
    // draws the third and returns true.
    return keepTexturesOf<AnnounceMegaBigWinDialog>(1, 0) || keepTexturesOf<AnnounceSuperWinDialog>(1, 0) ||
           keepTexturesOf<AnnounceBigWinDialog>(1, 0) || keepTexturesOf<AnnounceNegativeWinDialog>(1) ||
           keepTexturesOf<AnnouncePrizeDialog>();
}

}  // namespace client::ui::dialogs::spinwin::anounce
