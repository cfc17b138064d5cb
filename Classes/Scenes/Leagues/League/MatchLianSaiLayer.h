#pragma once
#include <array>

#include "Model/Leagues/League/LeagueModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

// The four levels of the league, with the club's own level marked. A tap on a level opens its groups.
class MatchLianSaiLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  Button* addBarButton(const Ref<Button>& button, const char* name, float x, void (MatchLianSaiLayer::*tap)());
  void requestInfo();
  void onLiansaiInfoCb(LeagueModel& model);
  void markOwnLevel();
  void selectCallback(Widget* panel) { openLevel(panel->tag()); }
  void myBtnCallback() { openLevel(level_); }
  void openLevel(int level);
  void zigeBtnCallback();
  void jiangliBtnCallback();

  ServerStamp loadedState_;  // when the data was loaded
  int level_ = 0, group_ = 0, week_ = 0, fall_ = 0;
  std::array<ImageView*, 4> panels_{};
  PictureTextView* season_ = nullptr;
  Button *notice_ = nullptr, *mine_ = nullptr;
  Pending<LeagueModel> model_;
};
