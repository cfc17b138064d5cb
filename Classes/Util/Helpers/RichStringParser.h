#pragma once
#include <string>

#include "engine/ui/richtext.h"

namespace tinyxml2 {
class XMLNode;
}

// Texts with coloured parts, written as <row>scored by <player1>Li</player1></row>. The name of an element chooses the
// colour of all text after it, until the next element begins. Names of people have to go through escape().
class RichStringParser {
 public:
  // Without "ignoreSize", the text wraps at the width of "size". A width of 0 sets no limit.
  static Ref<RichTextView> parseRichString(const std::string& text, Size size, bool swapPlayerColors, bool ignoreSize);
  // Like parseRichString(), but stores the measured width in the user object, as a Box<float>.
  static Ref<RichTextView> parseRichString2(const std::string& text, Size size, bool swapPlayerColors, bool ignoreSize);
  // Like parseRichString2(), but stores the height of the text when it is wrapped to the given width.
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
