#pragma once
#include "Scenes/Common/Competition/FinalClub.h"
#include "Scenes/Leagues/Competition/ClubPreview.h"

class ChampionLight;

// The final of a cup, below its emblem. A tap on a club previews its next match. A tap on the emblem previews the next
// match of the runner-up.
class CupFinal : public Widget {
 public:
  void setParam(const Dictionary<MatchCupZuxieVo>& matches);  // ignored if there is no final

 protected:
  CupFinal(const char* emblem, float scale, float winnerY);

 private:
  struct Side {
    FinalClub* club;
    Widget* area;
  };
  Side addSide(Widget& panel, const char* name, float nameX, float areaX);
  void showSide(const Side& shown, const Fixture::Side& side);
  void showWinner(const Fixture& match);
  void viewMatchBtnCallback();

  Side home_, away_;
  ChampionLight* light_;
  ImageView *emblem_, *stamp_;
  TextView *date_, *winner_, *score_;
  Button* view_;
  int matchId_ = 0;
  ClubPreview preview_;
};

struct MatchCupGuanjunFinJuesai : CupFinal {
  MatchCupGuanjunFinJuesai() : CupFinal("zx_win2.png", 1, 42) {}
};

struct MatchCupLianmengJuesai : CupFinal {
  MatchCupLianmengJuesai() : CupFinal("lm_win.png", 0.9f, 27) {}
};
