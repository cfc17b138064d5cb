#pragma once
#include "Data/Competitions/CommonGlobalLeagueBuff.h"
#include "Scenes/Leagues/Summit/SummitMatchPop.h"

// The club's buffs, one of each type. Until its fixture is played, the server gives another one for a price.
class SummitAdjustPop : public SummitMatchPop {
 public:
  using Adjusted = Call<const std::string&>;  // with the performance that the club will have
  SummitAdjustPop(int season, const Adjusted& adjusted) : SummitMatchPop(season), adjusted_(adjusted) {}
  bool init() override;
  void onEnter() override;

 private:
  void onGetAdjustMainInfoCb(SummitMatchModel& model);
  void initListView();
  Ref<Widget> makeRow(int type, const SummitBuffVo& buff);
  const SummitBuffVo* buffOf(int type) const;  // none where the table lacks it
  const char* obstacle() const;                // the key of its text; none: the player may adjust
  void adjustBtnCallBack(Widget* button);
  void replaceStateCallback();
  void onAdjustBuffCb(SummitMatchModel& model);

  Adjusted adjusted_;
  SummitAdjustVo adjustInfo_;
  Dictionary<SummitHeldBuffVo> held_;  // by type
  Dictionary<SummitBuffVo> allBuffs_;  // by id
  int selectedBuffType_ = 0;
};
