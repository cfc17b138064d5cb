#pragma once
#include <vector>

#include "Control/TapItem.h"
#include "Data/Records/PlayerInstanceVo.h"

// Four cards face down, after a boss has been beaten: the player draws one, then the others show what they were.
class RewardCards : public Node {
 public:
  // The first of the cards is the one that is drawn.
  explicit RewardCards(std::vector<Ref<PlayerInstanceVo>> cards);
  bool init() override;
  void onShown(const Call<>& call) { shown_ = call; }  // all of them

 private:
  void onCardClickCb(Node* back);
  void showOtherCard();
  void turnCard(Node& back, const Ref<PlayerInstanceVo>& card);

  std::vector<Ref<PlayerInstanceVo>> cards_;
  std::vector<TapItem*> backs_;
  bool drawn_ = false;
  Call<> shown_;
};
