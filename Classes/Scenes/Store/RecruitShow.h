#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pops/Pop.h"

// Turns up the cards that were drawn, one after the other, up to ten.
class RecruitShow : public Pop {
 public:
  static RecruitShow* show(Node* screen, const Dictionary<PlayerInstanceVo>& players) {
    return overScreen(screen, make<RecruitShow>(players));
  }
  explicit RecruitShow(const Dictionary<PlayerInstanceVo>& players) : players_(players) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void close() override;

 private:
  void addCards(Vec middle);
  void showEffectEnd();
  void againCallback();
  Dictionary<PlayerInstanceVo> players_;
};
