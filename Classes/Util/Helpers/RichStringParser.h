#pragma once
#include <string>

#include "engine/ui/richtext.h"

namespace tinyxml2 {
class XMLNode;
}

// Texts with coloured parts, written as <row>scored by <player1>Li</player1></row>. An element's name chooses the
// colour of what follows, also behind its end, until the next one begins. Names of people go through escape().
class RichStringParser {
 public:
  // "size": the box for measuring, 0 for none; without "ignoreSize" the text wraps at the measured width.
  static Ref<RichTextView> parseRichString(const std::string& text, Size size, bool swapPlayerColors, bool ignoreSize);
  // The same, with the measured width as Box<float> in the user object ...
  static Ref<RichTextView> parseRichString2(const std::string& text, Size size, bool swapPlayerColors, bool ignoreSize);
  // ... or the height of the text when it is wrapped to the given width.
  static Ref<RichTextView> parseRichString3(const std::string& text, Size size, bool swapPlayerColors, bool ignoreSize);

  static std::string escape(const std::string& text);

 private:
  explicit RichStringParser(bool swapPlayerColors);
  void parse(const tinyxml2::XMLNode* node);
  void startElement(std::string_view name);
  void textHandler(const std::string& text);
  Ref<RichTextView> finish(Size size, bool ignoreSize) const;
  static RichStringParser parsed(const std::string& text, bool swapPlayerColors);

  Ref<RichTextView> richText_;
  std::string plainText_;
  Color color_;
  bool swapPlayerColors_;
};
