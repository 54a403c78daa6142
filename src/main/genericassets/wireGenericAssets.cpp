/*
 * Registers the asset pack feature with the wiring: the model and two factories as single
 * instances, a command for each of five events, and the mediator of the dialog. Loading, unloading
 * and sounds are thus started by dispatching an event, not by calling a command directly.
 */
#include "Vocabulary.h"
#include "main/app/settings/AppSettings.h"
#include "main/genericassets/commands/GenericAssetsSoundItemPlayCommand.h"
#include "main/genericassets/commands/GenericAssetsSoundItemStopCommand.h"
#include "main/genericassets/commands/LoadGenericAssetsCommand.h"
#include "main/genericassets/commands/UnLoadGenericAssetsCommand.h"
#include "main/genericassets/commands/UnLoadLingeringAssetsCommand.h"
#include "main/genericassets/mediators/GenericDialogMediator.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "rigwork/Context.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client {

void wireGenericAssets(Wiring& w) {
    using namespace genericassets;
    using events::GenericAssetsEvent, events::GenericAssetsSoundItemEvent;

    w.single<models::GenericAssetsModel>();
    // GenericDialog keeps a plain reference to this factory, and the layout providers keep one to
    // the editor factory below, so both must outlive the views.
    w.single<views::GenericLayoutProviderFactory>();
    w.single<ui::externalparticle::editor::AutoParticleEditorFactory>();
    w.on<commands::LoadGenericAssetsCommand>(GenericAssetsEvent::LOAD_ASSETS);
    w.on<commands::UnLoadGenericAssetsCommand>(GenericAssetsEvent::UNLOAD_ASSETS);
    w.on<commands::UnLoadLingeringAssetsCommand>(GenericAssetsEvent::UNLOAD_LINGERING_ASSETS);
    w.on<commands::GenericAssetsSoundItemPlayCommand>(GenericAssetsSoundItemEvent::PLAY);
    w.on<commands::GenericAssetsSoundItemStopCommand>(GenericAssetsSoundItemEvent::STOP);
    w.mediate<views::GenericDialog, mediators::GenericDialogMediator>();
}

}  // namespace client
