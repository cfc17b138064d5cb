#pragma once
#include <vector>

#include "Control/TapItem.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pages/BottomPanel.h"
#include "Scenes/Common/Pops/Pop.h"

class AnimCardItem;
class ProgressBar;
class TouchCover;

// Reveals the drawn cards one after the other. The cards are CardItems, EquipBigItems or PosterRecruitItems, ten at
// most. Those with a handler can be tapped.
//   RecruitShow::show(this, {gained::card(goods::kPlayer, playerId)});
//   RecruitShow::show(this, cards, {this, &Panel::recruit}, gift.get());
class RecruitShow : public Pop, public BottomPanelDelegate {
 public:
  using Cards = std::vector<Ref<TapItem>>;
  static constexpr size_t kMostCards = 10;

  // A button calls "again"; it is missing if the screen that has drawn is no longer on stage. "goods" were won with the
  // draw: one is shown with its name, several are shown in a row.
  static RecruitShow* show(Node* screen, const Cards& cards, const Call<>& again = {}, const GoodsVo* goods = nullptr);
  static RecruitShow* show2(Node* screen, const Cards& cards, const Call<>& again, const GoodsList& goods);

  RecruitShow(const Cards& cards, const Call<>& again);
  bool init() override;
  void onEnter() override;
  void close() override;
  void leftItemCb(Object*) override { close(); }
  bool backKey() override;

 protected:
  void addGoods(const GoodsVo& goods);
  // Derived classes override these for draws of other cards.
  virtual int qualityOf(TapItem* card) const;  // quality as in AnimCardItem
  virtual std::string textOf(const GoodsVo& goods) const;

 private:
  void addField();
  void addCards();
  void addButtons();
  void addGoodsRow(const GoodsList& goods);
  void addIcon(const GoodsVo& goods, bool showNum, Vec place);
  bool isSeveral() const { return cards_.size() > 1; }
  float goodsLine() const { return cards_.size() == kMostCards ? -340 : -290; }

  void showEffectEnd();
  void playFirst();
  void playNext();
  void skipCallback();
  bool isRevealing() const;  // several cards, of which some are still hidden
  void endReveal();
  void restAgain();
  void endPause() { againRests_ = false; }
  void okBtnCallback();

  Cards cards_;
  const Call<> again_;
  std::vector<AnimCardItem*> holders_;
  size_t playing_ = 0;
  bool entered_ = false;
  bool againRests_ = false;                   // the button "again" ignores taps for a moment after the reveal
  Node *field_ = nullptr, *goods_ = nullptr;  // positions in both count from the middle of the screen
  Node* skip_ = nullptr;
  ProgressBar* heading_ = nullptr;
  TouchCover* cover_ = nullptr;  // blocks touches until the goods are shown
};
