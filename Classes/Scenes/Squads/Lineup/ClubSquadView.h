#pragma once
#include "Data/Records/FriendVo.h"
#include "Model/Grounds/Honour/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Squads/Lineup/SquadView.h"

class FriendListLayerCell;

// Another club's lineup, with its row at the top and a way to its honours. ChatFriendViewLayer is a whole member.
//
//   void PeakDefenderLayer::onDefender(PeakModel& model) {
//     setParam(ConfigFriendData(model.club()));
//     show(model.shown());
//   }
class ClubSquadView : public SquadView {
 public:
  void setParam(const ConfigFriendData& record);

 protected:
  // What the members start from.
  static constexpr SquadViewKind kForeign{.coach = SquadViewKind::Coach::Foreign, .stamina = false};

  explicit ClubSquadView(const SquadViewKind& kind = kForeign) : SquadView(kind) {}
  float addHead() override;
  const FriendVo& club() const { return club_; }  // the one in the row
  const Node& row() const;
  void requestHonour(const std::string& uid);  // and opens that club's hall

 private:
  void onHonourCb(HonourModel& model);

  FriendVo club_;
  FriendListLayerCell* row_ = nullptr;
  std::string honourUid_;
  Pending<HonourModel> honour_;
};
