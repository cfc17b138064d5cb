#pragma once
#include <vector>

#include "Model/Matches/Haomen/MatchesHaomenModel.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Pages/BottomPanel.h"
#include "Scenes/Matches/Haomen/HaomenJicePop.h"

Ref<ConfigCardItem> haomenCard(int playerId);  // a card with one star

// Asks the player to confirm a step of the elite challenge. "yes" is called if he agrees.
class HaomenPop : public HaomenNotice {
 public:
  HaomenPop(const std::string& text, const Call<>& yes) : text_(text), yes_(yes) {}
  bool init() override;

 private:
  void confirm();

  const std::string text_;
  const Call<> yes_;
};

// Face-down cards, of which the user taps one. Whichever it is, it shows the player whom the club has got. Then the
// others are turned over.
class HaomenZhaomuPop : public Pop, public BottomPanelDelegate {
 public:
  HaomenZhaomuPop(const Dictionary<HaomenZhaomuVo>& recruits, const Call<>& afterClose)
      : recruits_(recruits), afterClose_(afterClose) {}
  bool init() override;
  bool backKey() override;
  void leftItemCb(Object*) override;

 private:
  void onCardClickCb(Node* card);
  void showOtherCard();

  const Dictionary<HaomenZhaomuVo> recruits_;
  const Call<> afterClose_;
  std::vector<CardItem*> cards_;
  std::vector<Sprite*> backs_;
  bool cardFlip_ = false;
};
