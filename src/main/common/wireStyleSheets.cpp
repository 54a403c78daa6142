/*
 * Registers the classes that read and apply style sheets, then passes on the switch for live
 * styling.
 */
#include "Vocabulary.h"
#include "devconfig/DevConfig.h"
#include "zel/styling/AutoStylerFactory.h"
#include "zel/styling/StyleSheetApplicator.h"
#include "zel/styling/StyleSheetXMLDeserializer.h"
#include "zel/styling/Styler.h"
#include "zel/styling/StylingHelpers.h"

namespace client {

using namespace zel::styling;

void wireStyleSheets(Wiring& w) {
    w.single<IStyleSheetApplicator, StyleSheetApplicator>();
    w.single<StyleSheetXMLDeserializer>();
    w.single<Styler>();
    w.single<AutoStylerFactory>();
    w.each<StylingHelpers>();
    // Set on the class, so it holds for all StylingHelpers. DevConfig is read at this point, and
    // must have its value by then.
    StylingHelpers::liveStyler = devconfig::DevConfig::liveStyler;
}

}  // namespace client
