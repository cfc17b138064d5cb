#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Leagues/League/SeasonStages.h"

class FixtureList;
class TipItem;

// The cup hub: the season, the club's fixtures of the day, and the buttons for the league and the three cups. It loads
// its data at every entry, and again at each kick-off.
class MatchCupLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  // The button of one competition.
  struct Entry {
    Label* text = nullptr;
    Sprite *badge = nullptr, *mask = nullptr;  // null for the league
    bool open = false;
    int stageTag = 1;
  };
  using Handler = void (MatchCupLayer::*)();

  void initNormalLayout();
  ControlButton* addEntry(Entry& entry, const char* picture, Vec place, Handler tap);
  void addCup(Entry& entry, const char* picture, Vec place, Handler tap);
  void showSettling(bool settling);
  void requestMatchInfo();
  void onMatchInfoCb(MatchCupModel& model);
  void updateInfo();
  void closeAll(const char* leagueKey, const char* cupsKey);
  static void showCup(Entry& cup, int status, const std::optional<seasonStages::Reached>& reached);

  void lsBtnCallback();
  void zxBtnCallback();
  void gjBtnCallback();
  void lmBtnCallback();
  void rankBtnCallback();
  void gzBtnCallback();
  void ryBtnCallback();
  void onHistoryinfoCb(MatchCupModel& model);
  void zrBtnCallback();

  SeasonVo season_;
  Entry league_, association_, champions_, alliance_;
  Node *normal_ = nullptr, *settling_ = nullptr;  // the two forms of the screen
  PictureTextView *fall_ = nullptr, *day_ = nullptr;
  FixtureList* fixtures_ = nullptr;
  TextView* noFixture_ = nullptr;
  TipItem* rankTip_ = nullptr;
  Pending<MatchCupModel> model_, history_;
};
