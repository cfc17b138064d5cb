#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A fixed page about the game, or about where to send feedback.
class SettingPop : public Pop {
 public:
  enum Page { About = 1002, Feedback = 1003 };
  explicit SettingPop(int page) : page_(page) {}
  bool init() override;

 private:
  void addParagraph(const char* key, float fontSize, float width, float x, float depth);
  int page_;
};

// Ends the game, which downloads its databases again at the next start.
class ClearDbPop : public Pop {
 public:
  bool init() override;

 private:
  void okBtnCallback();
};

class QrCodePop : public Pop {
 public:
  bool init() override;
};
