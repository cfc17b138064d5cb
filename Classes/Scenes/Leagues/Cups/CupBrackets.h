#pragma once
#include "Scenes/Common/Competition/GroupPage.h"
#include "Scenes/Leagues/Competition/BracketKind.h"

class EightToOneView;

// Base of the stages of a cup that have groups. One row of the group picker may stand for several of the groups that
// requests name.
class CupStagePage : public GroupPage {
 public:
  struct Draw {
    Groups rows{};  // empty: there is no picker
    int (*rowOf)(int cupGroup) = [](int cupGroup) { return cupGroup; };
    int (*cupGroupOf)(int row) = [](int row) { return row; };
  };
  Call<int> onCupGroup;

 protected:
  explicit CupStagePage(Draw draw);
  void showGroup(int cupGroup) { setGroups(draw_.rows, draw_.rowOf(cupGroup)); }
  static Draw bySeat(const char* titleKey);  // the 56 groups of the association cup, a1 to h7

 private:
  void rowPicked(int row) { onCupGroup(draw_.cupGroupOf(row)); }

  Draw draw_;
};

// A stage that is shown as a bracket.
class CupBracketPage : public CupStagePage {
 public:
  void setParam(int cupGroup, const Ties& ties);

 protected:
  CupBracketPage(const BracketKind& kind, Draw draw);

 private:
  EightToOneView* bracket_;
};

// The knock-out of the champions cup. Both halves of its bracket are loaded, so choosing a half sends no request.
class MatchCupGuanjunFusai : public CupBracketPage {
 public:
  MatchCupGuanjunFusai();
  void setParam(int finalGroup, Ties upper, Ties lower);

 private:
  void showHalf(int half);

  Ties upper_, lower_;
};

struct MatchCupLianmengTaotai : CupBracketPage {
  MatchCupLianmengTaotai();
};

struct MatchCupLianmengFusai : CupBracketPage {
  MatchCupLianmengFusai();
};

struct MatchCupZuxieYusai : CupBracketPage {
  MatchCupZuxieYusai();
};

struct MatchCupZuxieFusai : CupBracketPage {
  MatchCupZuxieFusai();
};

struct MatchCupZuxieJuesai : CupBracketPage {
  MatchCupZuxieJuesai();
};
