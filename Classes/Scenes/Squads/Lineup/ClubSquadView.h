#pragma once
#include "Data/Records/FriendVo.h"
#include "Model/Grounds/Honour/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Squads/Lineup/SquadView.h"

class FriendListLayerCell;

// Shows another club's lineup, with the club's row at the top. ChatFriendViewLayer is a complete example.
//
//   void PeakDefenderLayer::onDefender(PeakModel& model) {
//     setParam(ConfigFriendData(model.club()));
//     show(model.shown());
//   }
class ClubSquadView : public SquadView {
 public:
  void setParam(const ConfigFriendData& record);

 protected:
  // The defaults of these screens.
  static constexpr SquadViewKind kForeign{.coach = SquadViewKind::Coach::Foreign, .stamina = false};

  explicit ClubSquadView(const SquadViewKind& kind = kForeign) : SquadView(kind) {}
  float addHeader() override;
  const FriendVo& club() const { return club_; }  // the club in the row
  const Node& row() const;
  void requestHonour(const std::string& uid);  // opens the hall of honours of that club

 private:
  void onHonourCb(HonourModel& model);

  FriendVo club_;
  FriendListLayerCell* row_ = nullptr;
  std::string honourUid_;
  Pending<HonourModel> honour_;
};
