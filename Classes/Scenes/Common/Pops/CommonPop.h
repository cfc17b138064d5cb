#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A message that has to be acknowledged, with one or two buttons. They answer by the names of notifications.
class CommonPop : public Pop {
 public:
  static CommonPop* show(const std::string& text, const std::string& notification);
  static CommonPop* show(const std::string& text, const char* name) { return show(text, std::string(name)); }
  // Two buttons from four pictures.
  static CommonPop* show(const std::string& leftNormal, const std::string& leftPressed, const std::string& rightNormal,
                         const std::string& rightPressed, const std::string& text, const std::string& leftName,
                         const std::string& rightName);
  // Kind 107 asks whether to go on: its answer is "resetcount" and "didcurrentoperation".
  static CommonPop* show(int kind, const std::string& text, const std::string& note);
  static CommonPop* show(int notice);  // one of the fixed notices of "popup.xml", 100 to 106
  // With the button it ends the game; without, it goes after a second.
  static CommonPop* show(const std::string& text, bool exitButton);

  bool init() override { return setUp({.board = "commonpop.png", .priority = -200}); }
  ~CommonPop() override;

 private:
  void addMessage(const std::string& text);
  void leftItemCb();
  void rightItemCb();
  void goOn();
  void exitGame();
  void answer(const std::string& name);

  std::string left_, right_;
};
