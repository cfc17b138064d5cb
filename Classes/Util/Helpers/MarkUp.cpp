#include "Util/Helpers/MarkUp.h"

#include <cctype>

namespace {

bool beginsTag(std::string_view text) {
  return text.size() > 1 && text[0] == '<' &&
         (std::isalpha(static_cast<unsigned char>(text[1])) || text[1] == '/' || text[1] == '!' || text[1] == '?');
}

size_t lengthOfTag(std::string_view text) {
  const std::string_view end = text.starts_with("<![CDATA[") ? "]]>" : text.starts_with("<!--") ? "-->" : ">";
  const size_t at = text.find(end);
  return at == std::string_view::npos ? text.size() : at + end.size();
}

// Returns the mark-up as a document for the parser. The parser drops a text that consists of blanks, and stops at a
// stray "<", so these characters are written as references.
std::string documentOf(std::string_view markup, bool withTags) {
  std::string document = "<r>";
  while (!markup.empty()) {
    const size_t length = beginsTag(markup) ? lengthOfTag(markup) : 1;
    const char sign = markup[0];
    if (beginsTag(markup)) {
      if (withTags && markup[1] != '?') document += markup.substr(0, length);
    } else if (sign == '<' || (document.back() == '>' && std::isspace(static_cast<unsigned char>(sign)))) {
      document += "&#" + std::to_string(sign) + ";";
    } else {
      document += sign;
    }
    markup.remove_prefix(length);
  }
  return document + "</r>";
}

}  // namespace

MarkUp::MarkUp(std::string_view markup) {
  for (const bool withTags : {true, false})
    if (document_.Parse(documentOf(markup, withTags).c_str()) == tinyxml2::XML_SUCCESS) return;
  document_.Parse("<r/>");
}
