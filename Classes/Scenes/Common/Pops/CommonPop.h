#pragma once
#include "Control/TouchLevel.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// A button of CommonPop::ask().
struct PopChoice {
  const char* pictures;  // "tzzr" stands for "tzzr_1t.png", and for "tzzr_2t.png" while the button is pressed
  PopCallback answer = {};
};

// A notice or question that takes touches even while a lesson or an animation blocks everything else. Its buttons can
// have pictures of their own. For a usual question with "ok" and "cancel", use CsCommonPop.
//   CommonPop::ask(texts::lineup("lineuptip2"), {"tzzr", {this, &Self::changeLineUp}}, {"jxfh", {this, &Self::leave}});
class CommonPop : public Pop {
 public:
  // A message with "ok" alone, which calls "read".
  static CommonPop* show(const std::string& text, const PopCallback& read = {});
  static CommonPop* ask(const std::string& text, const PopChoice& left, const PopChoice& right = {"quxiao001"});
  // "note" is shown in red below the text.
  static CommonPop* askToGoOn(const std::string& text, const std::string& note, const PopCallback& ok);
  static CommonPop* showBriefly(const std::string& text);  // closes after a second
  static CommonPop* showLast(const std::string& text);     // its only button ends the game
  static bool isLastShown();

  bool init() override { return setUp({.board = "commonpop.png", .priority = touchlevel::kNotices}); }

 private:
  void addMessage(const std::string& text);
  Label* addHighMessage(const std::string& text);
  void leftItemCb() { answer(left_); }
  void rightItemCb() { answer(right_); }
  void answer(const PopCallback& answer);

  PopCallback left_, right_;
};
