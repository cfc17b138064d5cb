#pragma once
#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"

class CardItem;
class PowerBar;
class SkillInfoItem;
class TiliBar;

// The information page of the euro cup's cards. Above: big card, description and condition. Below: career, eight bars,
// skill, and the stamina, which the head coach can refill. In a low window the page scrolls.
class EuroInfoPage : public CardPage {
 public:
  // Returns the time until the injury heals; "" once it has healed.
  using Healing = std::string (*)(const PlayerInstanceVo& player);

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
