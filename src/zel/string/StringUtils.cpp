/*
 * Rebuilds a sentence word by word, split and joined at spaces: "hELLO wORLD" becomes "Hello
 * World".
 */
#include "zel/string/StringUtils.h"

#include "base/Text.h"

namespace zel::string {

std::string StringUtils::capitalise(std::string_view sentence) {
    std::vector<std::string> words = base::text::split(sentence, " ");
    for (std::string& word : words) {
        word = base::text::toUpper(base::text::cut(word, 0, 1)) + base::text::toLower(base::text::cut(word, 1));
    }
    return base::text::join(words, " ");
}

}  // namespace zel::string
