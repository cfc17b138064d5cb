#pragma once
#include <vector>

#include "Model/Matches/Haomen/MatchesHaomenModel.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Pages/BottomPanel.h"
#include "Scenes/Matches/Haomen/HaomenJicePop.h"

// What the pops of the older challenge post with the notification "haomen".
enum HaomenWish { kHaomenAgain = 100, kHaomenEnter = 200, kHaomenZhaomu = 300, kHaomenLeave = 400 };

Ref<ConfigCardItem> haomenCard(int playerId);  // with one star

class HaomenPop : public HaomenNotice {
 public:
  explicit HaomenPop(HaomenWish wish, int price = 0);  // a question; OK posts the wish
  explicit HaomenPop(const std::string& text);         // goes by itself
  bool init() override;

 private:
  void confirm();

  std::optional<HaomenWish> wish_;
  std::string text_;
};

// Cards that lie face down. Whichever is tapped shows the player that the recruit gives; then the others turn.
class HaomenZhaomuPop : public Pop, public BottomPanelDelegate {
 public:
  explicit HaomenZhaomuPop(const Dictionary<HaomenZhaomuVo>& recruits) : recruits_(recruits) {}
  bool init() override;
  bool backKey() override;
  void leftItemCb(Object*) override;

 private:
  void onCardClickCb(Node* card);
  void showOtherCard();

  Dictionary<HaomenZhaomuVo> recruits_;
  std::vector<CardItem*> cards_;
  std::vector<Sprite*> backs_;
  bool cardFlip_ = false;
};
