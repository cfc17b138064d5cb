#pragma once
#include "Model/Countries/TopMatch/WorldCupTopMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TopMatchBracket;
class TopMatchDetails;

// The preliminary of the top match, in which the player starts his own matches.
class TopMatchYuSaiLayer : public SubLayer {
 public:
  // Without a parent the back bar leads to the main page of the top match.
  explicit TopMatchYuSaiLayer(bool hasParent = false);
  ~TopMatchYuSaiLayer() override;
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object* sender) override;

 private:
  void enterCb(WorldCupTopMatchModel& model);
  void initMainLayer();
  void matchTapped(const Ref<TopMatchMatchVo>& match);
  void showMatch(const Ref<TopMatchMatchVo>& match);
  bool isOver() const { return yuSaiVo_.getMatchStatus() == TopMatchYuSaiVo::kOver; }
  void matchBtnCb();
  void awardBtnback();

  bool hasParent_;
  TopMatchYuSaiVo yuSaiVo_;
  Pending<WorldCupTopMatchModel> request_;
  Ref<TopMatchBracket> bracket_;
  Ref<TopMatchDetails> details_;
  ControlButton* match_ = nullptr;
};
