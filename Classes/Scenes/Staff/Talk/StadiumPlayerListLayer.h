#pragma once
#include "Scenes/Common/Pages/PlayerPickList.h"
#include "Scenes/Staff/Talk/TalkLines.h"

// The fit players around a talk: those of whom one is picked for it, or those whom it has reached, with their condition
// before and after.
class StadiumPlayerListLayer : public PlayerPickList {
 public:
  StadiumPlayerListLayer(long long inTalk, const Call<long long>& picked);
  explicit StadiumPlayerListLayer(TalkGroup reached) : group_(reached) {}  // none: the whole squad
  bool init() override;

 private:
  bool fetch() override;
  void fetchFailed() override {}
  void gather() override;
  Score scoreOf(const Card& player, bool ticked) const override;
  void showRow(Widget& row, const Pick& pick) override;
  void chosen(const Ids& ids) override;

  bool picking_ = false;
  bool fetched_ = false;  // results are ordered and grouped a little differently then
  TalkGroup group_ = TalkGroup::None;
  Call<long long> picked_;
};

// Whether a place of the lineup belongs to the group, in a formation named like "442".
bool isInTalkGroup(TalkGroup group, int position, const std::string& formation, bool mustBeTen);
