#pragma once
#include "Model/Clans/GuildBattle/SocietyGuildBattleModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Effects/ChampionLight.h"
#include "engine/ui/widgets.h"

// One round of the bracket, with a panel for each tie. The player can support one of its sides. All positions count
// from the middle of the window.
class GuildBattleRound : public Widget {
 public:
  static constexpr const char* kViewTie = "SocietyGuildBattleMainLayer";  // notification with the tie's id

  // Positions inside a panel.
  struct SidePlaces {
    Vec name;
    float supportX;
  };
  struct TiePlaces {
    Vec panel;
    bool mirrored;
    Vec view;
    SidePlaces home, visiting;
  };

  void setTies(const SocietyGuildBattleModel::Ties& ties);  // the panels of missing ties stay unchanged

 protected:
  void addTies(const char* panel, const std::vector<TiePlaces>& ties);
  virtual void updateMatchData();
  const SocietyGuildBattleVo* tieAt(int place) const { return ties_.at(place); }

 private:
  void addSide(Widget& panel, const SidePlaces& places, int side);
  void showTie(Widget& panel, const SocietyGuildBattleVo& tie);
  void viewBtnTouchEvent(Widget* button);
  void topBtnTouchEvent(Widget* button);
  void topCb();

  std::vector<Widget*> panels_;  // a panel's tag is its place in the round
  TextView* date_ = nullptr;
  SocietyGuildBattleModel::Ties ties_;
  Pending<SocietyGuildBattleModel> support_;
};

// The first round, with the names of the four seeded societies.
class SocietyGuildBattleEight : public GuildBattleRound {
 public:
  bool init() override;
  void setSeeds(const std::vector<std::string>& names);

 private:
  std::vector<TextView*> seeds_;
};

struct SocietyGuildBattleFour : GuildBattleRound {
  bool init() override;
};

struct SocietyGuildBattleHalf : GuildBattleRound {
  bool init() override;
};

// The final, with a cup. Once it is decided, a light turns behind the cup.
class SocietyGuildBattleFinal : public GuildBattleRound {
 public:
  bool init() override;

 private:
  void updateMatchData() override;

  ChampionLight* light_ = nullptr;
  TextView* winner_ = nullptr;
};
