#pragma once
#include "Model/Countries/WorldPuzzle/WorldPuzzleModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// The club's own offer to exchange one of its pieces for another. The player makes the offer here and can take it back.
// When a friend has accepted it, he collects the new piece.
class WorldPuzzlePublishPop : public Pop {
 public:
  enum Mode { Publish, OwnOffer };
  WorldPuzzlePublishPop(Mode mode, int publishStatus, const Dictionary<WorldPuzzleItemVo>& itemDic,
                        const Dictionary<WorldPuzzleInfoVo>& infoDic)
      : mode_(mode), publishStatus_(publishStatus), itemDic_(itemDic), infoDic_(infoDic) {}
  bool init() override;
  void onEnter() override;

  Call<int> onPublishStatus;  // called with the new PublishStatus

 private:
  void show(std::string_view widget, bool shown) { root_->get(widget)->setVisible(shown); }
  void offer(const char* button, bool enabled);
  void showPuzzleInfo(int id, const char* panel);

  void showFabuView();
  void chooseOwn();
  void chooseWanted();
  void ownChosen(int id);
  void wantedChosen(int id);
  void updatePublishBtn();
  void publishBtnClick();
  void sendPuzzleExInfoCb();

  void requestHuishou();
  void getHuishouInfoCb(WorldPuzzleModel& model);
  void showHuishouView();
  void shanchuBtnClick(Widget* button);
  void deleteExInfoCb(WorldPuzzleModel& model);

  Mode mode_;
  int publishStatus_;
  Dictionary<WorldPuzzleItemVo> itemDic_;
  Dictionary<WorldPuzzleInfoVo> infoDic_;
  int giveId_ = 0, getId_ = 0;                            // the chosen pieces
  Ref<WorldPuzzleModel> own_ = make<WorldPuzzleModel>();  // response with the club's offer
  Widget* root_ = nullptr;
  Pending<WorldPuzzleModel> request_;
};
