#pragma once
#include "Scenes/Common/Pages/PlayerPickList.h"
#include "Scenes/Staff/Talk/TalkLines.h"

// Fit players for a talk. Either the player picks one of them, or the list shows those whom a talk has reached, with
// their condition before and after.
class StadiumPlayerListLayer : public PlayerPickList {
 public:
  StadiumPlayerListLayer(long long inTalk, const Call<long long>& picked);
  explicit StadiumPlayerListLayer(TalkGroup reached) : group_(reached) {}  // None: the whole squad
  bool init() override;

 private:
  bool fetch() override;
  void fetchFailed() override {}
  void gather() override;
  Score scoreOf(const Card& player, bool ticked) const override;
  void showRow(Widget& row, const Pick& pick) override;
  void chosen(const Ids& ids) override;

  bool picking_ = false;
  // Whether the players' data was loaded for this list; the results are then sorted and grouped a little differently.
  bool fetched_ = false;
  TalkGroup group_ = TalkGroup::None;
  Call<long long> picked_;
};

// Returns whether a position of the lineup belongs to the group in a formation named like "442". With "mustBeTen" the
// name's numbers have to add up to ten.
bool isInTalkGroup(TalkGroup group, int position, const std::string& formation, bool mustBeTen);
