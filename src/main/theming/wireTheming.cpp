/*
 * Registers the theming services for buttons, objects, texts and fonts with the wiring, and ties
 * four font commands to the events that trigger them. Where two types are given, the first is the
 * interface that other classes ask for and the second is the class that serves it. The groups meet
 * in the fonts: ThemeTextFactory looks up its bitmap fonts in the BitmapFontModel registered here.
 */
#include "Vocabulary.h"
#include "main/app/events/PreloadInitEvent.h"
#include "main/theming/buttons/ButtonAutoStylerFactory.h"
#include "main/theming/buttons/ButtonContextStyleApplicator.h"
#include "main/theming/buttons/DefaultButtonGenerator.h"
#include "main/theming/buttons/SpecialisedTypeButtonGenerator.h"
#include "main/theming/buttons/StandardChromeUIColorTextButtonGenerator.h"
#include "main/theming/buttons/ThemeButtonStyleApplicator.h"
#include "main/theming/buttons/ThemeButtonsFactory.h"
#include "main/theming/fonts/FontCoreFontItemModel.h"
#include "main/theming/fonts/FontLoadEvent.h"
#include "main/theming/fonts/FontLoadPostPreloadInitCommand.h"
#include "main/theming/fonts/RegisterBinaryBitmapFontsCommand.h"
#include "main/theming/fonts/RegisterBitmapFontDataCommand.h"
#include "main/theming/fonts/RegisterMainAppBinaryBitmapFontCommand.h"
#include "main/theming/objects/UIObjectAutoStylerFactory.h"
#include "main/theming/objects/UIObjectStyleApplicator.h"
#include "main/theming/texts/TextAutoStylerFactory.h"
#include "main/theming/texts/TextContextStyleApplicator.h"
#include "main/theming/texts/TextStyleApplicator.h"
#include "main/theming/texts/ThemeTextFactory.h"

namespace client {

void wireTheming(Wiring& w) {
    using namespace theming::buttons;
    w.single<ButtonAutoStylerFactory>();
    w.single<IThemeButtonStyleApplicator, ThemeButtonStyleApplicator>();
    // Registered under its own class, without an interface, so users have to ask for exactly this
    // type.
    w.single<ButtonStyleApplicator>();
    w.single<IButtonContextStyleApplicator, ButtonContextStyleApplicator>();
    w.single<ISpecialisedTypeButtonGenerator, SpecialisedTypeButtonGenerator>();
    w.single<IDefaultButtonGenerator, DefaultButtonGenerator>();
    w.single<IStandardButtonGenerator, StandardChromeUIColorTextButtonGenerator>();
    w.single<IThemeButtonsFactory, ThemeButtonsFactory>();

    using namespace theming::objects;
    w.single<UIObjectAutoStylerFactory>();
    w.single<IUIObjectStyleApplicator, UIObjectStyleApplicator>();

    using namespace theming::texts;
    w.single<TextAutoStylerFactory>();
    w.single<ITextStyleApplicator, TextStyleApplicator>();
    w.single<ITextContextStyleApplicator, TextContextStyleApplicator>();
    // Its constructor takes both applicators above by their interfaces, and BitmapFontModel from
    // the fonts below. It keeps them as references, so they have to outlive it.
    w.single<IThemeTextFactory, ThemeTextFactory>();

    using namespace theming::fonts;
    w.single<zel::font::IFontItemRepository, FontCoreFontItemModel>();
    // One shared model matters here: a font registered in another instance would not be found by
    // ThemeTextFactory, which would then produce a plain text instead.
    w.single<BitmapFontModel>();
    w.on<FontLoadPostPreloadInitCommand>(FontLoadEvent::POST_PRELOAD_INIT);
    // This one hangs on an event of the application's preloading, while the other three answer
    // events of the font code.
    w.on<RegisterMainAppBinaryBitmapFontCommand>(app::events::PreloadInitEvent::POST);
    w.on<RegisterBitmapFontDataCommand>(BitmapFontDataEvent::REGISTER);
    w.on<RegisterBinaryBitmapFontsCommand>(BitmapFontEvent::REGISTER);
}

}  // namespace client
