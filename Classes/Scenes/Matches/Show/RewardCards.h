#pragma once
#include <vector>

#include "Control/TapItem.h"
#include "Data/Records/PlayerInstanceVo.h"

// Four face-down cards after a win against a boss. The user draws one, then the others are turned over.
class RewardCards : public Node {
 public:
  // "cards": the drawn card has to be the first.
  explicit RewardCards(std::vector<Ref<PlayerInstanceVo>> cards);
  bool init() override;
  void onShown(const Call<>& call) { shown_ = call; }  // called when all cards were turned over

 private:
  void onCardClickCb(Node* back);
  void showOtherCard();
  void turnCard(Node& back, const Ref<PlayerInstanceVo>& card);

  std::vector<Ref<PlayerInstanceVo>> cards_;
  std::vector<TapItem*> backs_;
  bool drawn_ = false;
  Call<> shown_;
};
