#pragma once
#include "Data/Coaches/CoachData.h"
#include "Data/Records/CoachInfoVo.h"
#include "Util/Power/EquipPower.h"
#include "Util/Team/SquadData.h"

// The team of a country, as the answer that brings its squad tells it.
struct EuroTeam {
  FIELD(std::string, CountryName)
  FIELD(int, CountryId)
  FIELD(int, CountryIcon)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, Tacit)
  FIELD(int, HeadCoach)  // 1: the user leads the team
  FIELD(int, AtkTactics)
  FIELD(int, DefTactics)
  FIELD(int, FriendCount)  // friendly matches that cost nothing, then the price of one
  FIELD(int, FriendDiamond)
  FIELD(int, FiledLevel)         // of its stadium
  FIELD(int, EquiptSyncFlag, 1)  // 1: the equipment is wanted
};

// The squad of a country in the euro cup: players whom its members lend, and all those of its head coach. His are the
// club's own records, and must stay as they are: here a player's place, power and rating are getPosition2(),
// getZhanLi2() and getZonghe2(), and a piece is worn by getPid2().
class EuroCupData : public SquadData, public EuroTeam {
 public:
  static EuroCupData* getInstance() { return single<EuroCupData>(); }
  static constexpr int kGameChannel = 4;
  static constexpr EquipPower::Rule kGearRule{
      .wearer = &EquipmentInstanceVo::mPid2, .identification = false, .wholeBoost = true};

  FIELD(long long, ServerState)  // of its players and its free friendlies
  FIELD(int, LadderStatus)       // the phases of the cup, as its hub was told last
  FIELD(int, MatchStatus)
  FIELD(int, LadderTeamStatus)
  FIELD(int, CheerStatus)
  FIELD(int, FinalStatus)
  Dictionary<CoachInstanceVo> coachDic;        // coach id
  Dictionary<CoachInstanceVo> coachBattleDic;  // position
  CoachInfoVo coachInfo;
  bool isLed() const { return getHeadCoach() == 1; }  // by the user

  void updateCoachBattleDic();
  void clacCoachInfo();  // what the coaches add; offices and studies of a club do not count
  power::Kinds<double> coachShares(int position, int formationId) const;
  int calcCoachTeamPlayerZhanli(int position, int formationId) const {
    return power::wholeCoachShares(coachShares(position, formationId));
  }

  EquipPower gear() const { return {equipmentDic, equipRemouldDic, equipSoulDic, kGearRule}; }
  power::Kinds<double> relationPercents(const Player& player) const;  // by his equipment
  double stadiumPercent() const;
  int calcPlayerZhanli(Player& player, bool recompute);  // stores the rating; "recompute" makes the power anew before

  void purgeSelf() override;
  void dropSquad();  // the phases of the cup stay
  const Dictionary<SubPosVo>& benchPlaces() override;
  bool isStale() const override;
  int positionOf(const Player& player) const override { return player.getPosition2(); }
  int ratingOf(const Player& player) const override { return player.getZonghe2(); }
  int woundRate(const Player& player) const override { return user().getWoundRate(player.getWound()); }
  SetBonusRule bonusRule() const override { return {.wholePercents = true}; }
  SquadRatings ratings() override;
  void recompute() override;
  void loaded() override {}  // whoever loads it, the answer is reckoned up at once
  void regroup() override { SquadData::recompute(); }
  void rate(Player& player) override;
  void clubChanged() override {}
  void clubPlayerChanged(const Player& owned) override;
  void clubPlayerLeft(const Player&) override {}  // isStale() finds him

 private:
  int ownPower(Player& player) const;  // without the coaches
  int placedPower(const Player& player, int own, int position, int formationId, int bonus) const;
  void place(Player& player, int position) override { player.setPosition2(position); }
  void giveShirt(Player&, int) override {}
  int powerAt(Player& player, int position, int formationId, int bonus) override;
  void replaced(Player& first, Player& second) override;
  void cameIn(Player& player) override;
};
