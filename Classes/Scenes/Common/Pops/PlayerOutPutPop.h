#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A title and a numbered list, for example of the places where a kit comes from. The board grows with its text; a tap
// beside it closes it.
class PlayerOutPutPop : public Pop {
 public:
  static PlayerOutPutPop* show(const std::string& title, const std::string& text);
  PlayerOutPutPop(const std::string& title, const std::string& text) : title_(title), text_(text) {}
  bool init() override;

 private:
  std::string title_, text_;
};
