#pragma once
#include <optional>

#include "Model/Matches/Legend/MatchesLegendModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class LegendStages;
class MatchesLegendPveModel;

// The legends' tower. A run begins on the home page, goes from stage to stage on the match page, and ends on the result
// page when its attempts are used up.
class MatchesLegendLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  struct Result {
    int stage, stars;
  };

  void onLegendInfoCb(MatchesLegendModel& model);
  Node& newPage(const char* name);
  Node& newStagePage(const char* name);
  void createHomePage(const Dictionary<LegendRankVo>& best);
  void addQuickSweep(Node& panel);
  void createMatchPage();
  void updateMatchPage();
  void createResultPage();
  void addStoreButton();

  void startEvent();
  void paihangEvent();
  void checkBattleCallback(Object* uid);
  void duihuanBtnCallback();
  void helperCallback(int lesson);

  void requestTiaozhan();
  void requestSaodang();
  void onPlayed(MatchesLegendPveModel& match);
  void updatePage();

  void kuaisudaodangEvent();
  void requestKaisuSaodang();
  void onKuaisuSaodang(MatchesLegendModel& model);

  LegendRun run_;
  ServerStamp loadedState_;  // when the run was loaded
  Dictionary<LegendRankVo> ranks_;
  std::optional<Result> result_;  // result of a match or sweep, until the user returns from it
  Node* page_ = nullptr;          // null before the first response
  Node* stageGround_ = nullptr;
  // Widgets of the match page.
  Weak<LegendStages> stages_;
  Label* attempts_ = nullptr;
  ControlButton *challenge_ = nullptr, *sweep_ = nullptr, *quickSweep_ = nullptr;
  Pending<MatchesLegendModel> request_;
};
