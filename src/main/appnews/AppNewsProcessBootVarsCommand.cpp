/*
 * Takes the first record of the "appNews" setting into the shared news model, which the news
 * button and the start-up command read later.
 */
#include "main/appnews/AppNewsProcessBootVarsCommand.h"

namespace client::appnews {

namespace {

std::string inOneLine(const std::string& content) {
    // Line feeds turn into breaks before tabs and carriage returns are dropped, so "a\r\nb" ends
    // as "a<br>b".
    std::string line = base::text::replaceAll(content, "\n", "<br>");
    std::erase_if(line, [](char c) { return c == '\t' || c == '\r'; });
    return line;
}

}  // namespace

void AppNewsProcessBootVarsCommand::execute() {
    const Value& news = _event.setting("appNews");
    if (news.isMissing()) return;
    const Value record = news.isList() ? news[0] : Value();
    // A record without text content or with an empty title only clears this flag; the older title,
    // content and buttons stay in the model behind it.
    _model.enabled = record["content"].isText() && !record["title"].text().empty();
    if (!_model.enabled) return Log::debug(this, "The news can't be read", news);

    _model.title = record["title"].text();
    _model.content = inOneLine(record["content"].text());
    // The present value serves as the default, so a record without this flag keeps the earlier
    // choice.
    _model.showOnStartup = record["showOnStartup"].flag(_model.showOnStartup);
    _model.buttons.clear();
    for (const Value& button : record["buttons"].items()) _model.buttons.push_back(button.text());
    _model.bigButtons.clear();
    for (const Value& button : record["bigButtons"].items()) {
        _model.bigButtons.push_back({button["text"].text(), button["url"].text()});
    }
}

}  // namespace client::appnews
