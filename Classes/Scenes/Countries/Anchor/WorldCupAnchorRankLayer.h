#pragma once
#include "Model/Countries/Anchor/WorldCupAnchorModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class AddLabel;
class MixedRowList;

// The ranking of an anchor's supporters, with the prizes for the ranks.
class WorldCupAnchorRankLayer : public SubLayer {
 public:
  explicit WorldCupAnchorRankLayer(int anchorId) : anchorId_(anchorId) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestRankList();
  void rankListCb(WorldCupAnchorModel& model);
  void updateInfoLabel(int rank, int score);
  void fillRow(Node& cell, size_t index);

  int anchorId_;
  bool isLoaded_ = false;
  std::vector<Ref<WorldCupAnchorRankVo>> ranks_;
  Pending<WorldCupAnchorModel> request_;
  MixedRowList* list_ = nullptr;
  AddLabel* rank_ = nullptr;
  Label* score_ = nullptr;
};

// Shows the crests of the first four clubs.
class WorldCupAnchorRankEnterPanel : public Panel {
 public:
  WorldCupAnchorRankEnterPanel();
  void updateInfo(const Dictionary<WorldCupAnchorRankVo>& ranks);

 private:
  Widget* icons_;
};
