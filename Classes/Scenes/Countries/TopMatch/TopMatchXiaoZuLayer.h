/*
 * Declares a page that keeps the answer for one group and shares it between the board, the picker
 * and the viewer.
 */
#pragma once
#include "Scenes/Countries/Shared/CupGroupBoard.h"
#include "Scenes/Countries/TopMatch/TopMatchPage.h"
#include "Scenes/Countries/TopMatch/TopMatchViewer.h"

class GroupPicker;

// The group stage. The page shows one group at a time.
class TopMatchXiaoZuLayer : public TopMatchPage {
 public:
  TopMatchXiaoZuLayer();
  bool init() override;

 private:
  bool request(int group) override;
  void onXiaozuInfoCb(WorldCupTopMatchModel& model);
  void feed() override;
  void showCurrMatchInfo();
  // The group goes along because the name of a preview contains its letter.
  void openMatch(const Ref<TopMatchMatchVo>& match) { viewer_.open(match, xiaoZuVo_.getMatchGroup()); }
  void taoTaiBtnCb();

  TopMatchXiaoZuVo xiaoZuVo_;
  Ref<CupGroupBoard> board_;
  GroupPicker* picker_ = nullptr;
  // Holds a reference to this page, so it has to live inside it.
  TopMatchViewer viewer_;
};
