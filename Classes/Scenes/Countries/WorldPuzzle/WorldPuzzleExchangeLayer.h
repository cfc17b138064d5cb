#pragma once
#include "Model/Countries/WorldPuzzle/WorldPuzzleModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Countries/WorldPuzzle/WorldPuzzlePublishPop.h"

// Pieces that friends offer in exchange for others, and a button for the club's own offer. The records are shared with
// WorldPuzzleLayer.
class WorldPuzzleExchangeLayer : public SubLayer {
 public:
  WorldPuzzleExchangeLayer(const Dictionary<WorldPuzzleItemVo>& itemDic, const Dictionary<WorldPuzzleInfoVo>& infoDic)
      : itemDic_(itemDic), infoDic_(infoDic) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestEnter();
  void enterCb(WorldPuzzleModel& model);
  void createCell(Widget& row, size_t index);
  void jiaohuanBtnClick(size_t index);
  void exchangeCardCb(WorldPuzzleModel& model);
  void onFabuJiaohuan() { openPublishPop(WorldPuzzlePublishPop::Publish); }
  void onJiaohuanHuishou() { openPublishPop(WorldPuzzlePublishPop::OwnOffer); }
  void openPublishPop(WorldPuzzlePublishPop::Mode mode);
  void publishStatusChanged(int status) { publishStatus_ = status; }

  Dictionary<WorldPuzzleItemVo> itemDic_;
  Dictionary<WorldPuzzleInfoVo> infoDic_;
  std::vector<Ref<WorldPuzzleExchangeItemVo>> offers_;
  Ref<WorldPuzzleExchangeItemVo> taken_;  // the offer of the open request
  int publishStatus_ = 0;
  Widget* form_ = nullptr;
  RowList* list_ = nullptr;
  Pending<WorldPuzzleModel> request_;
};
