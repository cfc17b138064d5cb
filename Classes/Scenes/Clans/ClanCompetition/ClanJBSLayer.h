#pragma once
#include "Model/Clans/ClanCompetition/ClanCompetitionModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"

// The championship's bracket. One of its matches is shown enlarged; a tap on it opens the match.
class ClanJBSLayer : public ClanPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  Widget& slot(int number) const;  // match k has the slots 2k - 1 and 2k
  void requestEnter();
  void enterCb(ClanCompetitionModel& model);
  void updatePageInfo(int key, const ClanMatchListVo& match);
  void matchInfoClick(Widget* ground);
  void select(int key);
  void matchDetailClick();
  void ruleBtnCallback();

  Widget *root_ = nullptr, *detail_ = nullptr;
  Dictionary<ClanMatchListVo> matches_;
  int selected_ = 0;
  Pending<ClanCompetitionModel> request_;
};

// Returns the key of the match that the player's own clan has in the present round. If it has none, returns that of the
// round's first match.
int ownBracketMatch(const ClanJinBiaoSaiVo& bracket);
