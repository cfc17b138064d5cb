#pragma once
#include "Model/Countries/TeamMatch/TeamMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "engine/ui/widgets.h"

class ChampionLight;
class CsFourToOneView;
class GroupPicker;
struct CseuMatchVo;

// The final of the team league.
class TeamJuesaiFinJuesai : public Widget {
 public:
  TeamJuesaiFinJuesai();
  void updateMatchData(const TeamMatchVo& match);

 private:
  struct Side {
    ImageView *icon, *empty;
    TextView* name;
  };
  Side addSide(const char* name, float x);
  static void showSide(const Side& side, int icon, const std::string& name, const std::string& uid);
  void viewMatchBtnCallback();

  int matchId_ = 0;
  TextView *date_, *champion_;
  ChampionLight* light_;
  Button* view_;
  PictureTextView* score_;
  Side home_, visiting_;
};

// The semi-finals of a cup that is played by countries. The bracket ends with the cup.
class TeamJuesaiBanjuesai : public Widget {
 public:
  TeamJuesaiBanjuesai();
  void setParam(const Dictionary<CseuMatchVo>& matches);  // by position in the bracket

 private:
  CsFourToOneView* bracket_;
};

// The later stages of the team league: two halves of the knock-out, and the final.
class TeamJuesai : public CompetitionHome {
 public:
  TeamJuesai(int half, int matchLevel) : CompetitionHome(half), matchLevel_(matchLevel) {}
  bool init() override;
  void onEnter() override;

 private:
  enum Tab { KnockOut = 1, Final };
  bool request(int half) override {
    return request_.send(this, &TeamJuesai::onJuesaiInfoCb, &TeamMatchModel::taotaiInfo, half);
  }
  void onJuesaiInfoCb(TeamMatchModel& model);
  void feed() override;

  int matchLevel_;
  CsFourToOneView* bracket_ = nullptr;
  GroupPicker* picker_ = nullptr;
  TeamJuesaiFinJuesai* final_ = nullptr;
  Pending<TeamMatchModel> request_;
};
