#pragma once
#include "Model/Trades/PlayerTransfer/ActivityTransferModel.h"
#include "Scenes/Common/Pops/Pop.h"

// All pairs of a transfer activity, grouped by the clubs of their second players. The pop stays open while the player
// looks at a card.
class ActivityTransferPop : public Pop {
 public:
  static ActivityTransferPop* show(Node* parent, const Dictionary<ActivityTransferVo>& pairs);
  explicit ActivityTransferPop(const Dictionary<ActivityTransferVo>& pairs);
  bool init() override;

 private:
  struct Line {
    int club = 0;  // above 0: the line has only the name of this club
    Ref<ActivityTransferVo> pair{};
  };
  void showLine(Widget& row, size_t index);
  void addPlayer(Widget& row, int playerId, float x);
  void showCardInfo(Node* head);

  std::vector<Line> lines_;
};
