#pragma once
#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"

class CardItem;
class PowerBar;
class SkillInfoItem;
class TiliBar;

// The information page of the euro cup's cards: big card with description and condition; below it the career, eight
// bars, the skill and the stamina, which the head coach can refill. Where the window is too low for that, it scrolls.
class EuroInfoPage : public CardPage {
 public:
  using Healing = std::string (*)(const PlayerInstanceVo& player);  // how long the injury still lasts; "": it is over

  EuroInfoPage(CardScreen& screen, Healing healing) : CardPage(screen), healing_(healing) {}
  bool init() override;
  void onEnter() override;
  void refresh() override;
  void showValues() override;

 private:
  void addCard(Widget& board);
  void addCondition(Widget& board);
  void addValues(Widget& board);
  void addStamina(Widget& board);
  void showBars(const CardBars& bars);
  void showSkill(const PlayerInstanceVo& player);
  void showStamina(int stamina);
  void refill();
  void onBuildingTime();
  void notifyUpdateTili(int stamina);

  const Healing healing_;
  CardItem* bigCard_ = nullptr;
  std::array<PowerBar*, 8> bars_{};
  SkillInfoItem* skill_ = nullptr;
  TiliBar* tiliBar_ = nullptr;
  Button* refill_ = nullptr;
  int stamina_ = 0;
  Pending<StadiumModel> stadium_;
};
