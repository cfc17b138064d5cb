#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Asks before diamonds are spent on a gift, unless the player has ticked "not again today".
class WorldCupAnchorBuyPop : public Pop {
 public:
  static WorldCupAnchorBuyPop* show(const std::string& text, const Call<>& confirmed, Node* parent = nullptr);
  WorldCupAnchorBuyPop(const std::string& text, const Call<>& confirmed) : text_(text), confirmed_(confirmed) {}
  bool init() override;

 private:
  void okBtnClick();
  std::string text_;
  Call<> confirmed_;
  CheckBox* notToday_ = nullptr;
};
