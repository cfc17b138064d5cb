#pragma once
#include "Control/TouchLevel.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

struct PopChoice {
  const char* pictures;  // "tzzr": "tzzr_1t.png", and "tzzr_2t.png" while it is pressed
  PopCallback answer = {};
};

// A message that has to be acknowledged, and questions with answers of their own.
//   CommonPop::ask(texts::lineup("lineuptip2"), {"tzzr", {this, &Self::changeLineUp}}, {"jxfh", {this, &Self::leave}});
class CommonPop : public Pop {
 public:
  static CommonPop* show(const std::string& text, const PopCallback& read = {});
  static CommonPop* ask(const std::string& text, const PopChoice& left, const PopChoice& right = {"quxiao001"});
  // the note in red
  static CommonPop* askToGoOn(const std::string& text, const std::string& note, const PopCallback& ok);
  static CommonPop* showBriefly(const std::string& text);  // it goes after a second
  static CommonPop* showLast(const std::string& text);     // its button ends the game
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
