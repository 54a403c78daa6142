/*
 * Fills the static font fields and the table through which style sheets find fonts by key. init()
 * first takes the product's choices from the theme, then starts the table, registers the font
 * files and adds the built-in faces. The theme gets the finished table last. The theme is fetched
 * through Core::injector, which has to be ready before any call here.
 */
#include "main/ui/FontCore.h"

#include "fonts/EmbeddedFont.h"
#include "main/Core.h"
#include "main/theming/fonts/IThemeFontsFactory.h"
#include "platform/files/Folders.h"

namespace client::ui {

namespace {

// Ties a static field to its style sheet key and its font file. The field is held by reference, so
// the table stays valid when init() puts new items into the fields.
struct Face {
    FontCore::Font& field;
    const char* key;  // null: no style sheet can ask for it
    fonts::EmbeddedFont file;
};

// To add a font, declare its field in FontCore and give it a row here. Lookup by key is
// case-sensitive, and the keys repeat the field names except for TrebuchetMSBoldFont, which starts
// with a capital: trebuchetMSBoldFont finds nothing.
const Face FACES[] = {
    {FontCore::airstrikeFont, "airstrikeFont", fonts::AirstrikeFont},
    {FontCore::aPresentumFont, "aPresentumFont", fonts::APresentumFont},
    {FontCore::arialBlackFont, "arialBlackFont", fonts::ArialBlackFont},
    {FontCore::arialBoldFont, "arialBoldFont", fonts::ArialBoldFont},
    {FontCore::arialFont, "arialFont", fonts::ArialFont},
    {FontCore::arnoldFont, "arnoldFont", fonts::ArnoldFont},
    {FontCore::birchFont, "birchFont", fonts::BirchFont},
    {FontCore::bubbleGumFont, "bubbleGumFont", fonts::BubbleGumFont},
    {FontCore::calibriBoldFont, "calibriBoldFont", fonts::CalibriBoldFont},
    {FontCore::cambriaBoldFont, "cambriaBoldFont", fonts::CambriaBoldFont},
    {FontCore::cambriaFont, "cambriaFont", fonts::CambriaFont},
    {FontCore::champagneLimousinesFont, "champagneLimousinesFont", fonts::ChampagneLimousinesFont},
    {FontCore::chinaCatFont, "chinaCatFont", fonts::ChinaCatFont},
    {FontCore::contraFont, "contraFont", fonts::ContraFont},
    {FontCore::digitalNumberFont, "digitalNumberFont", fonts::DSDigitalNumberFont},
    {FontCore::insaneRodeoFont, "insaneRodeoFont", fonts::InsaneRodeoFont},
    {FontCore::jungleFeverFont, "jungleFeverFont", fonts::JungleFeverFont},
    {FontCore::kabelFont, "kabelFont", fonts::KabelFont},
    {FontCore::komikaFont, "komikaFont", fonts::KomikaFont},
    {FontCore::lithosProBlackFont, "lithosProBlackFont", fonts::LithosProBlackFont},
    {FontCore::mentoneMonoSpacedNumbersFont, "mentoneMonoSpacedNumbersFont", fonts::MentoneMonoSpacedNumbersFont},
    {FontCore::myriadProFont, "myriadProFont", fonts::MyriadProFont},
    {FontCore::oldLondonFont, "oldLondonFont", fonts::OldLondonFont},
    {FontCore::olijoBoldFont, "olijoBoldFont", fonts::OliJoBoldFont},
    {FontCore::ravieFont, "ravieFont", fonts::RavieFont},
    {FontCore::retroFont, "retroFont", fonts::SuperRetroFont},
    {FontCore::rioFont, "rioFont", fonts::RioFont},
    {FontCore::rustlerFont, "rustlerFont", fonts::RustlerFont},
    {FontCore::segoeScriptBoldFont, "segoeScriptBoldFont", fonts::SegoeScriptBoldFont},
    {FontCore::timesBoldFont, "timesBoldFont", fonts::TimesBoldFont},
    {FontCore::timesFont, "timesFont", fonts::TimesFont},
    {FontCore::toonishFont, "toonishFont", fonts::ToonishFont},
    {FontCore::trebuchetMSBoldFont, "TrebuchetMSBoldFont", fonts::TrebuchetMSBoldFont},
    {FontCore::vargroundedFont, nullptr, fonts::VarGroundedThinFont},
    {FontCore::youngFont, "youngFont", fonts::YoungFont},
};

theming::fonts::IThemeFontsFactory& themeFonts() {
    return Core::injector->getInstance<theming::fonts::IThemeFontsFactory>();
}

}  // namespace

// The locale has no influence on the result.
void FontCore::init(std::string_view /*locale*/) {
    using zel::font::BasicFontItem;
    const theming::fonts::IThemeFontsFactory& theme = themeFonts();
    // Both names share one item, so they cannot differ after init().
    razevudEzar = mainAppFont = theme.getMainAppFont();
    betSelectorBetFont = theme.getBetSelectorBetFont();
    balanceAmountFont = theme.getBalanceAmountFont();
    doubleYourWinButtonFontItem = theme.getDoubleYourWinButtonFont();
    deviceFont = std::make_shared<BasicFontItem>(fonts::PlainFont.family, 1, false, true);
    // Assigning a whole new map drops the keys of an earlier init(). The font of the
    // double-your-win button gets no key, so code can reach it only through its field.
    fontMappings = {{"mainAppFont", mainAppFont},
                    {"razevudEzar", razevudEzar},
                    {"balanceAmountFont", balanceAmountFont},
                    {"betSelectorBetFont", betSelectorBetFont},
                    {"deviceFont", deviceFont}};

    const auto& folder = platform::files::Folders::application();
    fonts::PlainFont.registerFont(folder);
    theme.registerFonts();
    for (const Face& face : FACES) {
        // A new item replaces the old one, but whoever kept a pointer to the old item still has
        // it, since the items are shared.
        face.field = std::make_shared<BasicFontItem>(face.file.family);
        if (face.key) fontMappings[face.key] = face.field;
        face.file.registerFont(folder);
    }
    // Has to stay after the loop: before it, the theme would see a table without the built-in
    // faces, and the loop would overwrite entries under their keys.
    theme.mapFonts(fontMappings);
}

// Asks the theme on each call, so unlike the fields it does not depend on init().
std::string FontCore::mainAppBitmapFontName() {
    return themeFonts().getMainAppFontBitmapName();
}

}  // namespace client::ui
