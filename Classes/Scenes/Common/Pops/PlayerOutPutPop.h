#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Shows a title and a numbered list, such as the sources of a kit. In "text", the entries are separated by the text
// that card.xml has under the key "pattern". A tap beside the board closes the pop.
class PlayerOutPutPop : public Pop {
 public:
  static PlayerOutPutPop* show(const std::string& title, const std::string& text);
  PlayerOutPutPop(const std::string& title, const std::string& text) : title_(title), text_(text) {}
  bool init() override;

 private:
  std::string title_, text_;
};
