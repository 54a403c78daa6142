/*
 * Shows a chart of the characters that several languages need, to check how a font draws them. Two
 * grids hold the same characters in the same cells, one in the font under test and one in the
 * device font, and a click anywhere on the chart swaps them. Coloured stripes in a cell tell which
 * sets contain its character, and the legend gives the colours.
 */
#include "main/ui/dialogs/debug/CharacterTestDialog.h"

#include <set>

#include "main/Core.h"
#include "main/ui/UIHelper.h"

namespace client::ui::dialogs::debug {

namespace {

struct CharacterSet {
    const char* name;
    std::uint32_t color;
    std::u32string_view characters;
};

// Sets may overlap: À is in the French, Italian and Dutch ones and gets three stripes. An empty
// set still has its name in the legend but adds no stripe.
constexpr CharacterSet CHARACTER_SETS[] = {
    {"latin", 0x000000,
     U"!\"#$%&'()*+,-./0123456789:;<=>?@ABCDEFGHIJKLMNOPQRSTUVWXYZ[\\]^_`abcdefghijklmnopqrstuvwxyz{|}~"},
    {"frenchChars", 0x0000FF, U"ÀÂÄÈÉÊËÎÏÔŒÙÛÜŸàâäèéêëîïôœùûüÿÇçö"},
    {"germanChars", 0xFFFC00, U"ÄäÖöÜüß€"},
    {"italian", 0x00FF00, U"ÀÈÉÌÒÓÙàèéìòóùºª€"},
    {"spanish", 0xFF9C00, U"ÁÉÍÓÚÑÜáéíóúñü¿¡ºª"},
    {"dutch", 0x853DA6, U"ƒÁÉÍÓÚÝáéíóúýÄËÏÖÜŸäëïöüÿÀÈÌÒÙÂÊÎÔÛâêîôû"},
    {"portugese", 0x00FFFF, U""},
    {"scandinavian", 0xFF00EA, U""},
};
// A stripe is one sixth of the square's side. Six of the sets have characters, so the stripes of
// one cell cannot outgrow the square; filling another set may call for a larger number.
constexpr int MOST_STRIPES = 6;
constexpr double CHART_HEAD = 100;  // layout units above the grid
constexpr double SQUARE_SHARE = 0.9;

std::u32string allCharacters() {
    // Merges duplicates and sorts downwards by code point, so € and the accented letters come
    // first and plain Latin last.
    std::set<char32_t, std::greater<>> all;
    for (const CharacterSet& set : CHARACTER_SETS) all.insert(set.characters.begin(), set.characters.end());
    return {all.begin(), all.end()};
}

// The fewest rows of square cells that fill the height and stay within the width.
std::size_t rowsFor(std::size_t count, double width, double height) {
    // For 100 characters on 200 by 100, seven rows need 15 cells of about 14.3, or 214, which is
    // too wide; eight need 13 of 12.5, or 162.5, which fits. The width must be above zero, or the
    // loop finds no end.
    std::size_t rows = 1;
    while (std::ceil(double(count) / double(rows)) * height / double(rows) > width) ++rows;
    return rows;
}

}  // namespace

CharacterTestDialog::CharacterTestDialog(FontCore::Font font)
    : FullScreenDialog(Core::screenWidth, Core::screenHeight), _font(std::move(font)) {}

void CharacterTestDialog::initialise() {
    FullScreenDialog::initialise();
    const auto name = pixelText(_font->getName(), FontCore::razevudEzar, 20, 0x000000);
    name->attachTop(14 * scale_ratio());
    const auto reference = createGrid(FontCore::deviceFont, "ReferenceGrid");
    const auto tested = createGrid(_font, "TestGrid");
    // The chart opens with the tested font; from here on exactly one of the grids is visible.
    reference->setVisible(false);

    const auto chart = with(create<UIBox>(), {UIHelper::createSolidFill(_fullscreenTextureGroup, 0xCCCCCC), name,
                                              createLegend(), reference, tested});
    _switch = create<BaseButton>(chart->getDisplay());
    _switch->signalClicked.add(this, [reference, tested] {
        // Reads the tested grid's state before the next line changes it, and that line then takes
        // the opposite of the new one.
        reference->setVisible(tested->getVisible());
        tested->setVisible(!reference->getVisible());
    });
    initialiseFullScreenUI(chart);
}

std::shared_ptr<UIObject> CharacterTestDialog::createLegend() const {
    const auto legend = row(12 * scale_ratio(), {});
    for (const CharacterSet& set : CHARACTER_SETS) {
        legend->addChild(pixelText(set.name, FontCore::razevudEzar, 12, set.color));
    }
    legend->attachTop(CHART_HEAD / 2 * scale_ratio());
    return legend;
}

std::shared_ptr<UIObject> CharacterTestDialog::createGrid(const FontCore::Font& font, const char* id) const {
    const std::u32string characters = allCharacters();
    const double height = (Core::screenHeight - CHART_HEAD) * scale_ratio();
    const std::size_t rows = rowsFor(characters.size(), Core::screenWidth * scale_ratio(), height);
    // Rounds up like rowsFor does, so the rows keep within the width it checked: 100 characters in
    // 8 rows give 107 / 8 = 13 columns.
    const std::size_t columns = (characters.size() + rows - 1) / rows;

    const auto grid = create<UIVBox>(nullptr, id);
    // The last row may be shorter, and aligning it left keeps its cells under the columns above.
    grid->setAlignH(UIObject::LEFT);
    for (std::size_t first = 0; first < characters.size(); first += columns) {
        const auto line = row(0, {});
        for (const char32_t character : characters.substr(first, columns)) {
            line->addChild(createCell(character, font, height / double(rows)));
        }
        grid->addChild(line);
    }
    grid->attachTop(CHART_HEAD * scale_ratio());
    return grid;
}

std::shared_ptr<UIObject> CharacterTestDialog::createCell(char32_t character, const FontCore::Font& font,
                                                          double size) const {
    const auto patch = [this](double width, double height, std::uint32_t color, double alpha) {
        const auto box = with(create<UIBox>(), {UIHelper::createSolidFill(_fullscreenTextureGroup, color, alpha)});
        box->setFixedSize(width, height);
        return box;
    };
    // The square takes nine tenths of the cell; the rest remains as a gap between neighbours.
    const double side = SQUARE_SHARE * size;
    const auto stripes = row(0, {});
    stripes->attachLeft();
    for (const CharacterSet& set : CHARACTER_SETS) {
        if (set.characters.find(character) == std::u32string_view::npos) continue;
        // Half transparent and placed before the letter, one beside the other from the left edge.
        stripes->addChild(patch(side / MOST_STRIPES, side, set.color, 0.5));
    }
    const auto letter = pixelText(base::text::encode({&character, 1}), font, 20, 0x000000);
    const auto cell = with(create<UIBox>(), {with(patch(side, side, 0xFFFFFF, 1), {stripes, letter})});
    cell->setFixedSize(size, size);
    return cell;
}

std::shared_ptr<UIText> CharacterTestDialog::pixelText(const std::string& label, const FontCore::Font& font,
                                                       double size, std::uint32_t color) const {
    // The chart contains characters such as < and &, which have to be escaped to appear as
    // themselves and not be read as markup.
    return UIHelper::getBuiltText(base::text::escapeMarkup(label), _fullscreenTextureGroup,
                                  TextStyle(font, size * scale_ratio(), color));
}

}  // namespace client::ui::dialogs::debug
