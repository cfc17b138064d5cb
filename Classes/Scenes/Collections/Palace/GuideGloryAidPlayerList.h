#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Scenes/Collections/Palace/PalaceRules.h"
#include "Scenes/Common/Pages/PickList.h"

// Chooses the cards to lend. Lists the cards of players that a goal requires, honour cards first.
class GuideGloryAidPlayerList : public PickList {
 public:
  using Done = Call<const std::string&>;  // gets "cardId-playerId#cardId-playerId", or "" if nothing is ticked
  GuideGloryAidPlayerList(palace::Loans loans, int limit, const Done& done);
  bool init() override { return setUp("qylb", "palaceAidRow.json"); }

 private:
  bool fetch() override;
  void gather() override;
  void offerCard(const PlayerInstanceVo& card, bool honour);
  bool mayTick(const Pick& pick) override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override;
  void chosen(const Ids& ids) override;

  palace::Loans loans_;
  Done done_;
  Fresh cards_{Fresh::kSquad | Fresh::kHonourPlayers};
};
