#pragma once
#include "Model/Trades/PlayerTransfer/ActivityTransferModel.h"
#include "Scenes/Common/Pops/Pop.h"

// All pairs of a transfer activity, under the clubs of those whom they lead to. It stays while a card is looked at.
class ActivityTransferPop : public Pop {
 public:
  static ActivityTransferPop* show(Node* parent, const Dictionary<ActivityTransferVo>& pairs);
  explicit ActivityTransferPop(const Dictionary<ActivityTransferVo>& pairs);
  bool init() override;

 private:
  struct Line {
    int club = 0;  // above 0: only its name
    Ref<ActivityTransferVo> pair{};
  };
  void showLine(Widget& row, size_t index);
  void addPlayer(Widget& row, int playerId, float x);
  void showCardInfo(Node* head);

  std::vector<Line> lines_;
};
