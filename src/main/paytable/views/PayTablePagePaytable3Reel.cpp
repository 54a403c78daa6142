/*
 * Draws the machine's own paytable picture, if it has one, then a number for each "symbol:index"
 * pair in the machine's comma-separated list. payOf() turns a pair into an amount through the pays
 * that the base class looks up. Without the styleable setting or with no pairs, the picture and
 * its heading are all there is.
 */
#include "main/paytable/views/PayTablePagePaytable3Reel.h"

#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/ui/FontCore.h"

namespace client::paytable::views {

void PayTablePagePaytable3Reel::activate(const Group& textureGroup) {
    _root = create<UIBox>();
    const auto addText = [&](std::string id, const std::string& label, double size, std::uint32_t color) {
        const auto made = text(textureGroup, label, TextStyle(FontCore::mainAppFont, size, color), color);
        made->id = std::move(id);
        made->setAlignH(UIObject::RIGHT);
        _root->addChild(made);
    };
    if (const auto picture = _machine.getMachineTextureGroup().findTexture("paytable.paytable")) {
        _root->addChild(create<UIQuad>(GpuHelper::quad2dFromTexture(picture), "paytableBG"));
        addText("paytableWinsText", caption("LINE WINS BASED ON TOTAL BET OF {number} COINS"), 20, CREAM);
    }
    const std::string pairs = _machine.getPayTablePaytableXmlPairDetails();
    if (!_machine.getMachineSettings().styleablePayTableDialog || pairs.empty()) return;
    // The index moves on even for a pair that pays 0, so an id always matches its pair's place in
    // the list.
    for (int index = 0; const std::string& pair : base::text::split(pairs, ",")) {
        // Red and large until it is styled.
        addText("paytablePrizeTxt" + std::to_string(index++), base::number::toText(payOf(pair)), 60, 0xFF0000);
    }
}

// For "5:2" this takes entry 2 of symbol 5, which is four of a kind, as entry 0 stands for two. A
// pay of 10 with a multiplier of 20 shows 200. A malformed pair or an index outside the pays gives
// 0.
std::int64_t PayTablePagePaytable3Reel::payOf(const std::string& pair) const {
    const std::vector<std::string> parts = base::text::split(pair, ":");
    if (parts.size() != 2) return 0;
    const auto& pays = paysOf(base::number::toInt32(base::number::fromText(parts[0]))).items();
    const int index = base::number::toInt32(base::number::fromText(parts[1]));
    if (index < 0 || index >= std::ssize(pays)) return 0;
    return base::number::toInt64(pays[index].toNumber() *
                                 _machine.getServerMachineData()["betOptsMultiplier"].toNumber());
}

}  // namespace client::paytable::views
