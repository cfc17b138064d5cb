#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// Relations between the club's players: combining them, washing their bonuses, renaming and dissolving.
//   RelationLayer::open({.tab = RelationLayer::Wash, .card = player.getId()});
class RelationLayer : public TabHost {
 public:
  enum Page { Combine, Wash, ReCombine };
  struct Wish {
    int tab = Combine;
    long long card = 0;  // id of the card that this tab shows first
    int stage = 1;       // the stage that ReCombine shows first
  };
  static void open(const Wish& wish);

  explicit RelationLayer(const Wish& wish) : wish_(wish) {}
  bool init() override;
  void onEnter() override;

 private:
  void handOverPlayer();
  void onLesson(int pointer);
  void guizeCallback();
  void jumpToStoreCallback();

  Wish wish_;
};
