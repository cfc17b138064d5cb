#pragma once
#include "Scenes/Cards/HonourGrowth/GrowthPage.h"
#include "Scenes/Common/Goods/GoodsList.h"

// Gives an honour player his next star, for spare cards and goods.
class HorRisingStarPanel : public GrowthPage {
 public:
  bool init() override;
  void updateViewByPlayerId(long long id) override;

 private:
  using Ids = honourGrowth::Ids;

  bool isAtTop(const Card& card) const override;
  void stepUp(Card& card) const override { card.setStar(card.getStar() + 1); }
  void showFacts(const Card& card) override;
  void showPrice(const Card* card) override;
  void showSlots();
  float placeOf(size_t entry) const;
  bool mayRise() const;  // if not, shows the reason
  Ids chosenCards(int exceptKind = 0) const;
  std::string conditionText();

  void newCardBtnCallback(Node* head);
  void upDateSmallCard(const Ids& ids);
  void onekeyBtnCallback();
  void onekeyHandler();
  void startupCallback();
  void horPlayerRisingStar();
  void onHorPlayerRisingStarCb(ReinforceModel& model);
  void showBackProp();

  std::vector<honourGrowth::Need> needs_;
  std::map<int, Ids> chosen_;  // ids of the chosen cards, by Need::kind
  int tappedKind_ = 0;
  Ids sentMaterials_;
  GoodsList returned_;
  honourGrowth::CostBoard* costs_ = nullptr;
  Node* slots_ = nullptr;
  Button* oneKey_ = nullptr;
};
