#pragma once
#include "Base/Unfinished.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Grounds/FootballClass/ClassDuel.h"

// Lets both sides of a duel slide in, then opens the first question.
class FootballClassPKAni : public ScreenPage, public Unfinished {
 public:
  explicit FootballClassPKAni(const Ref<ClassDuel>& duel) : duel_(duel) {}
  bool init() override;
  void onEnter() override;
  bool backKey() override { return true; }  // the back key does nothing, since the duel has begun

 private:
  void runAni();
  void runTitle();
  void runAniEnd();

  Ref<ClassDuel> duel_;
  Widget *top_ = nullptr, *bottom_ = nullptr, *title_ = nullptr;
};
