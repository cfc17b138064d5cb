#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Players/TacticalCards.h"

class CardSmallItem;

// Players who can be rented on a block, as strong as they would be in the campaign's team. The call back gets the
// chosen one.
class TacticalRentPop : public Pop {
 public:
  // "players": id#id...; "rent": what it adds to them, per mille; "far": the hero has to go there first.
  TacticalRentPop(Call<int> chosen, std::string players, int rent, bool can, bool far)
      : chosen_(chosen), players_(std::move(players)), rent_(rent), can_(can), far_(far) {}
  bool init() override;

 private:
  PlayerInstanceVo rented(const PlayerInstanceVo& card) const;
  void addPlayer(const PlayerInstanceVo& player, int place);
  void select(CardSmallItem& head);
  void selectHeadBtnback(Node* head);
  void lookBtnCallback(Widget* button);
  void rentBtnCallback();

  const Call<int> chosen_;
  const std::string players_;
  const int rent_;
  const bool can_, far_;
  Widget *root_ = nullptr, *frame_ = nullptr;
  CardSmallItem* selected_ = nullptr;
};
