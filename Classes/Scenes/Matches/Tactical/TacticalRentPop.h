#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Players/TacticalCards.h"

class CardSmallItem;

// Players who can be rented on a block, with the values that they would have in the campaign's team. "chosen" gets the
// id of the chosen player.
class TacticalRentPop : public Pop {
 public:
  // "players": ids, id#id...; "rent": increase of their values, per mille; "far": the hero has to go there first.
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
