/*
 * The result page of a duel, which keeps its own copy of the result and can start another duel at
 * the same rank.
 */
#pragma once
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/FootballClass/ClassDuel.h"

class FootballClassResultLayer : public SubLayer {
 public:
  explicit FootballClassResultLayer(const ClassDuelResult& duel) : duel_(duel) {}
  bool init() override;
  void onEnter() override;

 private:
  void showStreak(const char* title);
  void updateMidInfo();
  void notificationCallback(Object* duel);
  void jxtzBtCallback();

  ClassDuelResult duel_;
  Widget* root_ = nullptr;
};
