/*
 * Reads a layout written as indented lines, one widget to a line, into a tree of JSON objects. The
 * constructor of ShortReader splits the source into words; read() then follows the indentation,
 * begin() adds, copies or finds the widget of a line, and set() decides by the form of each
 * further word which key it sets. Faults are added to the caller's list and reading goes on, so
 * one pass can report several.
 */
#include "engine/ui/shortlayout.h"

#include <cmath>
#include <cstdlib>
#include <map>

#include "engine/base/json.h"
#include "engine/base/text.h"
#include "engine/ui/layoutfile.h"

namespace {

// Returns the word as a number, or null if it is none. strtod() alone would also read "0x500" and "inf".
Json::Value numberWord(std::string_view word) {
  if (word.empty() || word.find_first_not_of("-.0123456789") != word.npos) return {};
  const std::string copy(word);
  char* end = nullptr;
  const double value = std::strtod(copy.c_str(), &end);
  // Catches words that pass the check of their signs but are no single number, such as "1-2" or
  // "-", and numbers too large for a double.
  if (*end || !std::isfinite(value)) return {};
  return value == std::floor(value) ? Json::Value(static_cast<Json::Int64>(value)) : Json::Value(value);
}

// Reads "12,34" or "12x34"; returns null for any other word.
Json::Value pairWord(std::string_view word, char between) {
  const size_t middle = word.find(between);
  // Splits at the first separator only, so "1,2,3" is no pair: "2,3" is not a number.
  if (middle == word.npos) return {};
  Json::Value pair{Json::arrayValue};
  pair.append(numberWord(word.substr(0, middle)));
  pair.append(numberWord(word.substr(middle + 1)));
  return pair[0].isNull() || pair[1].isNull() ? Json::Value() : pair;
}

// Reads "12,34,56,78"; returns null unless all are numbers.
Json::Value listWord(std::string_view word) {
  Json::Value list{Json::arrayValue};
  for (size_t at = 0, end = 0; end != word.npos; at = end + 1) {
    end = word.find(',', at);
    list.append(numberWord(word.substr(at, end == word.npos ? end : end - at)));
    if (list[list.size() - 1].isNull()) return {};
  }
  return list;
}

Json::Value valueWord(const std::string& word) {
  // The number comes first because "5" would also pass as a list of one. "5,6" and "5x6" both give
  // [5,6]; a word such as true stays a string.
  for (const Json::Value& known : {numberWord(word), listWord(word), pairWord(word, 'x')})
    if (!known.isNull()) return known;
  const bool isJson = word.starts_with('"') || word.starts_with('[') || word.starts_with('{');
  return isJson ? parseJson(word) : Json::Value(word);
}

// Returns the keys of the pictures that a kind of widget has, in the order in which a line gives them.
const std::vector<const char*>& picturesOf(const std::string& kind) {
  static const std::vector<const char*> button{"picture", "pressed", "disabled"}, box{"picture", "cross"},
      slider{"picture", "fill", "thumb"}, digits{"strip"}, others{"picture"};
  return kind == "button"     ? button
         : kind == "checkBox" ? box
         : kind == "slider"   ? slider
         : kind == "digits"   ? digits
                              : others;
}

// Converts the name of a side to an anchor: "left" is the middle of the left side.
bool setAnchor(Json::Value& widget, const std::string& word) {
  static const std::map<std::string, std::pair<Json::ArrayIndex, double>> sides{
      {"left", {0, 0}}, {"right", {0, 1}}, {"bottom", {1, 0}}, {"top", {1, 1}}, {"middle", {0, 0.5}}};
  const auto side = sides.find(word);
  if (side == sides.end()) return false;
  Json::Value& anchor = widget["anchor"];
  // An anchor already there is kept, so sides add up in either order: "left" gives [0,0.5] and
  // "top" then [0,1]. "middle" resets both axes.
  if (!anchor.isArray() || word == "middle") anchor = parseJson("[0.5,0.5]");
  anchor[side->second.first] = side->second.second;
  return true;
}

struct WidgetLine {
  size_t indent = 0;
  int number = 0;
  std::vector<std::string> words;  // separated by blanks outside quotes and brackets
};

WidgetLine wordsOf(const std::string& text, int number) {
  WidgetLine line{text.find_first_not_of(' '), number, {}};
  bool quoted = false, inWord = false;
  int depth = 0;
  for (size_t i = 0; i < text.size(); ++i) {
    const char sign = text[i];
    // Looking back one sign is possible because the constructor puts a blank before each line.
    if (sign == '"' && text[i - 1] != '\\') quoted = !quoted;
    if (!quoted) depth += (sign == '[' || sign == '{') - (sign == ']' || sign == '}');
    // Blanks inside quotes or brackets belong to the word, so text="a b" and [1, 2] each stay
    // whole.
    const bool divides = (sign == ' ' || sign == '\r') && !quoted && depth <= 0;
    if (!divides && !inWord) line.words.emplace_back();
    inWord = !divides;
    if (inWord) line.words.back() += sign;
  }
  return line;
}

// Goes through lines_ once: next_ is shared by all levels of the recursion and is not set back, so
// read() is meant for a single call.
class ShortReader {
 public:
  ShortReader(std::string_view source, std::string label, std::vector<std::string>& faults)
      : label_(std::move(label)), faults_(faults) {
    // The added blank also gives an unindented line an indent of 1, which readBelow() needs, as it
    // starts at 0 and takes only deeper lines. A tab counts as two blanks.
    const std::string bytes = " " + replaceAll(replaceAll(std::string(source), "\t", "  "), "\n", "\n ");
    int number = 0;
    for (size_t at = 0; at < bytes.size();) {
      const size_t end = std::min(bytes.find('\n', at), bytes.size());
      WidgetLine line = wordsOf(bytes.substr(at, end - at), ++number);
      at = end + 1;
      // Skipped lines have already been counted, so the numbers in faults match the source.
      if (!line.words.empty() && !line.words[0].starts_with("//")) lines_.push_back(std::move(line));
    }
  }

  Json::Value read() {
    Json::Value top{Json::objectValue};
    readBelow(top, 0, false);
    // "top" is only a holder; its single child is the layout. With none or several, the result is
    // an empty object.
    Json::Value& all = top["children"];
    if (all.size() != 1) faults_.push_back(label_ + ": one widget must contain all others");
    return all.size() == 1 ? all[0] : Json::Value(Json::objectValue);
  }

 private:
  void fault(const WidgetLine& line, const std::string& what) {
    faults_.push_back(formatted("%s:%d: %s", label_, line.number, what));
  }

  void readBelow(Json::Value& parent, size_t indent, bool copied) {
    // A line that is not deeper is left for a level further up. With indents 1, 5 and 3, the
    // second and third lines both become children of the first.
    while (next_ < lines_.size() && lines_[next_].indent > indent) {
      const WidgetLine& line = lines_[next_++];
      const bool copies = line.words[0] == "like";
      Json::Value& widget = begin(parent["children"], line, copied);
      // The mark is passed down to all depths, so grandchildren of a copy can be changed by name
      // too.
      readBelow(widget, line.indent, copied || copies);
    }
  }

  static Json::Value* find(Json::Value& all, const std::string& name) {
    // Looks only at widgets of the same parent read so far. An empty name finds nothing, so a line
    // without a name adds a widget.
    for (Json::Value& one : all)
      if (!name.empty() && text(one, "name") == name) return &one;
    return nullptr;
  }

  // Adds the widget of a line. In a widget that "like" has copied, a line with the name of a copied child changes that
  // child instead.
  Json::Value& begin(Json::Value& all, const WidgetLine& line, bool copied) {
    const auto isName = [&](size_t i) {
      // Tells a name from a file or a setting: "icon.png" and "w=5" are none. Any other plain word
      // in this place is a name, even "left".
      return i < line.words.size() &&
             (std::isalpha(static_cast<unsigned char>(line.words[i][0])) || line.words[i][0] == '_') &&
             line.words[i].find_first_of(".=") == std::string::npos;
    };
    size_t at = 1;
    Json::Value widget{Json::objectValue};
    if (line.words[0] == "like") {
      const Json::Value* model = isName(at) ? find(all, line.words[at]) : nullptr;
      if (model)
        widget = *model;
      else
        fault(line, "the widget to copy is not beside this one");
      ++at;
    } else {
      widget["kind"] = line.words[0];
    }
    const std::string name = isName(at) ? line.words[at++] : "";
    Json::Value* present = copied ? find(all, name) : nullptr;
    // If a copied child is found, the kind given in the line is not used. A copy made without a
    // new name keeps that of its model.
    Json::Value& own = present ? *present : all.append(widget);
    if (!name.empty()) own["name"] = name;
    // Counted per line, so a line that changes a copied child starts again with its first picture.
    size_t pictures = 0;
    for (; at < line.words.size(); ++at)
      if (!set(own, line.words[at], pictures)) fault(line, "unknown word \"" + line.words[at] + "\"");
    return own;
  }

  static bool set(Json::Value& widget, const std::string& word, size_t& pictures) {
    // Taken from the widget, not from the line, so in a copied panel "#..." still sets the
    // background.
    const std::string kind = text(widget, "kind");
    const auto put = [&](const char* first, const char* second, const Json::Value& pair) {
      widget[first] = pair[0], widget[second] = pair[1];
      return true;
    };
    if (const Json::Value place = pairWord(word, ','); !place.isNull()) return put("x", "y", place);
    if (const Json::Value size = pairWord(word, 'x'); !size.isNull()) return put("w", "h", size);
    if (const Json::Value size = numberWord(word); !size.isNull()) return widget["fontSize"] = size, true;
    // Quoted text is tested before "=", which it may contain. It is parsed as JSON, so escapes
    // work, and anything but a string is reported.
    if (word[0] == '"') return widget["text"] = parseJson(word), widget["text"].isString();
    if (word[0] == '#') return widget[kind == "panel" ? "background" : "color"] = word, true;
    if (const size_t sign = word.find('='); sign != word.npos) {
      const std::string key = word.substr(0, sign);
      // The value is stored even under an unknown key; the result false then makes begin() report
      // the word.
      return widget[key] = valueWord(word.substr(sign + 1)), LayoutFile::hasKey(key);
    }
    if (word.ends_with(".fnt")) return widget["font"] = word, true;
    if (word.ends_with(".png") || word.ends_with(".jpg")) {
      const auto& names = picturesOf(kind);
      // For a button, the first file is "picture" and the second "pressed"; a fourth one has no
      // key left and is reported.
      return pictures < names.size() && (widget[names[pictures++]] = word, true);
    }
    const bool off = word[0] == '!';
    const std::string key = word.substr(off);
    // A bare key sets true and one with "!" sets false. Sides are tried first, with the "!" still
    // in place, so "!left" is not taken for one.
    return setAnchor(widget, word) || (LayoutFile::hasKey(key) && (widget[key] = !off, true));
  }

  std::string label_;
  std::vector<std::string>& faults_;
  std::vector<WidgetLine> lines_;
  size_t next_ = 0;
};

}  // namespace

Json::Value readShortLayout(std::string_view source, const std::string& label, std::vector<std::string>& faults) {
  return ShortReader(source, label, faults).read();
}
