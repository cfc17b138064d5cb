#pragma once
#include <tinyxml2.h>

#include <string>
#include <string_view>

// A piece of XML from the game's texts. Unlike in a document, texts and elements can follow each other at the top
// level, and blanks between two elements count. A "&" or "<" that is not mark-up is text.
class MarkUp {
 public:
  explicit MarkUp(std::string_view markup);
  // Returns the first node of the top level. Mark-up that is not well formed becomes a single text without tags.
  const tinyxml2::XMLNode* first() const { return document_.RootElement()->FirstChild(); }

 private:
  tinyxml2::XMLDocument document_;
};
