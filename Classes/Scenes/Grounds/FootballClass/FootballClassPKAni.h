#pragma once
#include "Base/Unfinished.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Grounds/FootballClass/ClassDuel.h"

// Both sides of a duel slide in; then its first question takes their place.
class FootballClassPKAni : public ScreenPage, public Unfinished {
 public:
  explicit FootballClassPKAni(const Ref<ClassDuel>& duel) : duel_(duel) {}
  bool init() override;
  void onEnter() override;
  bool backKey() override { return true; }  // the duel has begun

 private:
  void runAni();
  void runTitle();
  void runAniEnd();

  Ref<ClassDuel> duel_;
  Widget *top_ = nullptr, *bottom_ = nullptr, *title_ = nullptr;
};
