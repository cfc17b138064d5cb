#pragma once
#include <tinyxml2.h>

#include <string>
#include <string_view>

// A piece of XML as texts have it: texts and elements may stand beside each other at the top, and the blanks between
// two elements count. A "&" or "<" that only looks like mark-up is text.
class MarkUp {
 public:
  explicit MarkUp(std::string_view markup);
  // The first of the nodes at the top. What is not well formed is one text, without its tags.
  const tinyxml2::XMLNode* first() const { return document_.RootElement()->FirstChild(); }

 private:
  tinyxml2::XMLDocument document_;
};
