#pragma once
#include "Data/Coaches/CoachData.h"
#include "Data/Records/CoachInfoVo.h"
#include "Util/Power/EquipPower.h"
#include "Util/Team/SquadData.h"

// The team of a country, as described by the response that contains its squad.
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
  FIELD(int, FriendCount)  // number of free friendly matches; the next field is the price of a further one
  FIELD(int, FriendDiamond)
  FIELD(int, FiledLevel)         // level of its stadium
  FIELD(int, EquiptSyncFlag, 1)  // 1: the equipment has to be loaded
};

// The squad of a country in the euro cup: players lent by its members, and all players of its head coach. The head
// coach's players are the club's own records, which must not change here. So a player's position, power and rating are
// getPosition2(), getZhanLi2() and getZonghe2(), and the wearer of a piece of equipment is getPid2().
class EuroCupData : public SquadData, public EuroTeam {
 public:
  static EuroCupData* getInstance() { return single<EuroCupData>(); }
  static constexpr int kGameChannel = 4;
  static constexpr EquipPower::Rule kGearRule{
      .wearer = &EquipmentInstanceVo::mPid2, .identification = false, .wholeBoost = true};

  FIELD(long long, ServerState)  // serverState() when the players and the free friendlies were loaded
  // The next five fields are the phases of the cup, as last loaded by its hub.
  FIELD(int, LadderStatus)
  FIELD(int, MatchStatus)
  FIELD(int, LadderTeamStatus)
  FIELD(int, CheerStatus)
  FIELD(int, FinalStatus)
  Dictionary<CoachInstanceVo> coachDic;        // by coach id
  Dictionary<CoachInstanceVo> coachBattleDic;  // by position
  CoachInfoVo coachInfo;
  bool isLed() const { return getHeadCoach() == 1; }  // whether the user is the head coach

  void updateCoachBattleDic();
  void clacCoachInfo();  // computes what the coaches add, without the offices and studies of a club
  power::Kinds<double> coachShares(int position, int formationId) const;
  int calcCoachTeamPlayerZhanli(int position, int formationId) const {
    return power::wholeCoachShares(coachShares(position, formationId));
  }

  EquipPower gear() const { return {equipmentDic, equipRemouldDic, equipSoulDic, kGearRule}; }
  power::Kinds<double> relationPercents(const Player& player) const;  // only relations with equipment
  double stadiumPercent() const;
  int calcPlayerZhanli(Player& player, bool recompute);  // stores the rating; "recompute": computes the power first

  void purgeSelf() override;
  void dropSquad();  // removes the squad, but keeps the phases of the cup
  const Dictionary<SubPosVo>& benchPlaces() override;
  bool isStale() const override;
  int positionOf(const Player& player) const override { return player.getPosition2(); }
  int ratingOf(const Player& player) const override { return player.getZonghe2(); }
  int woundRate(const Player& player) const override { return user().getWoundRate(player.getWound()); }
  SetBonusRule bonusRule() const override { return {.wholePercents = true}; }
  SquadRatings ratings() override;
  void recompute() override;
  void loaded() override {}  // does nothing: the powers are computed when the response is read
  void regroup() override { SquadData::recompute(); }
  void rate(Player& player) override;
  void clubChanged() override {}
  void clubPlayerChanged(const Player& owned) override;
  void clubPlayerLeft(const Player&) override {}  // does nothing: isStale() notices that he is missing

 private:
  int ownPower(Player& player) const;  // without the coaches' share
  int placedPower(const Player& player, int own, int position, int formationId, int bonus) const;
  void place(Player& player, int position) override { player.setPosition2(position); }
  void giveShirt(Player&, int) override {}
  int powerAt(Player& player, int position, int formationId, int bonus) override;
  void replaced(Player& first, Player& second) override;
  void cameIn(Player& player) override;
};
