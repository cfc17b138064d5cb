/*
 * Parses the XML with tinyxml2 and turns its elements into JSON values, calling value() again for
 * each entry of an array or dictionary. Unknown elements become null.
 */
#include "engine/base/propertylist.h"

#include <tinyxml2.h>

#include "engine/base/files.h"
#include "engine/base/text.h"

namespace {

Json::Value value(const tinyxml2::XMLElement& element, int depth) {
  const std::string_view kind = element.Name();
  // GetText() returns null for an element without text, such as an empty string.
  const std::string body = element.GetText() ? element.GetText() : "";
  // Dates and data stay as the text in the file; data is not decoded.
  if (kind == "string" || kind == "date" || kind == "data") return body;
  if (kind == "integer") return Json::Int64(toLong(body));
  if (kind == "real") return toDouble(body);
  if (kind == "true") return true;
  if (kind == "false") return false;
  // Limits the recursion. The outermost value has depth 0, so an array or dictionary at depth 51
  // becomes null, while plain values there are still read.
  if (depth > 50) return {};
  if (kind == "array") {
    Json::Value array{Json::arrayValue};
    for (auto* child = element.FirstChildElement(); child; child = child->NextSiblingElement())
      array.append(value(*child, depth + 1));
    return array;
  }
  if (kind == "dict") {
    Json::Value dict{Json::objectValue};
    // Keys and values are siblings in the XML. A key that is followed directly by another key has
    // no value and is left out: the keys a and b followed by the integer 1 give {"b":1}. Of equal
    // keys the last wins.
    for (auto* key = element.FirstChildElement("key"); key; key = key->NextSiblingElement("key")) {
      auto* child = key->NextSiblingElement();
      if (child && std::string_view(child->Name()) != "key")
        dict[key->GetText() ? key->GetText() : ""] = value(*child, depth + 1);
    }
    return dict;
  }
  return {};
}

}  // namespace

Json::Value parsePropertyList(std::string_view bytes) {
  tinyxml2::XMLDocument document;
  if (document.Parse(bytes.data(), bytes.size()) != tinyxml2::XML_SUCCESS) return {};
  const auto* root = document.FirstChildElement("plist");
  const auto* first = root ? root->FirstChildElement() : nullptr;
  return first ? value(*first, 0) : Json::Value{};
}

Json::Value readPropertyList(std::string_view fileName) {
  const auto bytes = files::read(fileName);
  return bytes ? parsePropertyList(*bytes) : Json::Value{};
}
