#pragma once
#include <utility>

#include "Data/Record.h"

// Call it when values have changed that red dots depend on. In the next frame "tips" is posted once, and screens update
// their dots. Flags, marks and countdowns call it themselves.
void dotsChanged();

#define FLAG(Type, Name, ...)                                  \
  Type m##Name{__VA_ARGS__};                                   \
  Type get##Name() const { return m##Name; }                   \
  void set##Name(Type value) {                                 \
    if (std::exchange(m##Name, value) != value) dotsChanged(); \
  }

// Values that decide whether a feature shows a red dot: mostly 1 or a count, 0 for none. Responses and screens set
// them.
struct TipFlags {
  FLAG(int, MailCount)
  FLAG(int, LevelPackage)  // gift bags of team levels
  FLAG(int, RecruitCount)
  FLAG(int, FestStatus)        // new-year red envelopes
  FLAG(int, DiamondStatus)     // new server: diamonds
  FLAG(int, EqExchangeStatus)  // surprise convert
  FLAG(int, MallVipStatus)     // VIP gift
  FLAG(int, LegendPastStatus)
  FLAG(int, CoachJinjieStatus)  // a coach can advance
  FLAG(int, CoachAwakeStatus)
  FLAG(int, FormationStatus)   // formation study
  FLAG(int, WeekTaskStatus)    // weekly activity points
  FLAG(int, CoachAwardStatus)  // the assistant's award
  FLAG(int, LevelStatus)       // a kit can be upgraded
  FLAG(int, BusinessStatus)
  FLAG(int, DirectCostStatus)  // spending rewards
  FLAG(int, SingleRechargeStatus)
  FLAG(int, ActivityHuntStatus)  // treasure hunt
  FLAG(int, ActivityFundStatus)  // daily fund
  FLAG(int, OnTimeGatherStatus)
  FLAG(int, AnniversaryTaskStatus)
  FLAG(int, StartPackageStatus)  // opening gift
  FLAG(int, RedEnvelopStatus)
  FLAG(int, RedEnvelopOpenStatus)  // an envelope can be opened
  FLAG(int, FootballTriviaStatus)
  FLAG(int, AdvertiseAwardStatus)
  FLAG(int, PlutusCatStatus)  // fortune cat
  FLAG(int, ScratchStatus)
  FLAG(int, DoubleElevenStatus)  // one of the event's daily periods is running
  FLAG(int, ResFindbackStatus)
  FLAG(int, FourYearGiftStatus)
  FLAG(int, FourYearBingoStatus)
  FLAG(int, AsianCupStatus)  // 1: the forecasts have an award to claim
  FLAG(int, AsianCupBusStatus)
  FLAG(int, ZorUvStatus)
  FLAG(int, LuckyTreeStatus)
  FLAG(int, FootballTrialsStatus)
  FLAG(int, SpecialMaganizeStatus)
  FLAG(int, WriteLegendStatus)
  FLAG(int, NewSeverAward)
  FLAG(int, LuxuryBingoStatus)
  FLAG(int, ScoutMallStatus)
  FLAG(int, WorldHomeOpenStatus)  // world-cup hub
  FLAG(int, WorldHomeAwardStatus)
  FLAG(int, WorldCupTourOpenStatus)
  FLAG(int, WorldCupEggOpenStatus)
  FLAG(int, NationOpenStatus)
  FLAG(int, ChampionStatus)
  FLAG(int, ChampionAward)
  FLAG(int, FlipjoyStatus)
  FLAG(int, RedBagType)
  FLAG(int, RedBagChatId)
  FLAG(int, LuxurySign)
  FLAG(int, CumulativeLogin)
  FLAG(int, TacticalMatchStage)
  FLAG(int, TacticalMatchAwardStatus)
  FLAG(int, GuideGloryPalaceTip)
  FLAG(int, HonorLevelAndStarStatus)
  FLAG(int, HonorMallStatus)
  FLAG(int, EquipAchieveiTip)
  FLAG(int, EquipAchieveAward)
  FLAG(int, PlayerAchieveTip)
  FLAG(int, NationalCountryAwardTip)
  FLAG(int, EuroTrouTip)
  FLAG(int, AmerTrouTip)
  FLAG(int, LingTiliCount)    // free stamina to claim
  FLAG(int, Sign)             // signed in today
  FLAG(int, MenshenNum)       // shots left at the goalkeeper
  FLAG(int, DazhuanpanNum)    // draws left at the wheel
  FIELD(int, NoonLingTili)    // the response for the time from 12:00 to 18:00 has arrived
  FIELD(int, NightLingTili)   // the same from 20:00 to midnight
  FIELD(int, MiddleLingTili)  // the same from 18:00 to 20:00
  FLAG(int, DailyTaskGiftCount)
  FLAG(int, DuikangCount)  // above 0: the duels have a red dot
  FLAG(int, ChatMsgNum)
  FIELD(int, LoginOk)          // the home scene is built
  FLAG(int, DatiCount)         // quiz award
  FIELD(int, NightDati)        // the response for the evening quiz has arrived
  FLAG(int, RedPackageStatus)  // daily award
  FLAG(bool, JijingOpenStatus)
  FLAG(bool, JijingBuyStatus)
  FLAG(int, ClubTrainingStatus)
  FLAG(int, TopMatchStatus)      // the daily hours of these matches are running
  FLAG(int, CrossServerCurFall)  // number of the season
  FLAG(int, CrossServerStatus)
  FLAG(int, FuztionMatchStatus)
  FLAG(int, TeamMatchStatus)
  FLAG(int, MidGuideStatus)  // 2: the growth guide has a reward
  FLAG(int, ActivityOlypics)
  FLAG(int, AchievementStatus)
  FLAG(int, FiledNum, 1)   // state of the club grounds
  FLAG(int, CorpsTwoOpen)  // 1: the clans were already introduced to the player
  FLAG(int, SignStatus)
  FLAG(int, RichStatus)
  FLAG(int, TowerStatus)
  FLAG(int, CupStatus)
  FLAG(int, StoryStatus)
  FLAG(int, GloryStatus)
  FLAG(int, GreenTrainOpen)
  FLAG(int, GreenTrainStatus)
  FLAG(int, FierceStatus)
  FLAG(int, PeakSweepStatus)
  FLAG(int, PveStatus)   // career
  FIELD(int, FiledTime)  // seconds until the building is ready
  FIELD(int, CoinTime)   // seconds until the grounds' coins are full
  FLAG(int, RechargeStatus)
  FLAG(int, ConsStatus)  // consumption rewards
  FLAG(int, BootUniverseStatus)
  FLAG(int, BootStatus)    // draws with special skills
  FLAG(int, EqStatus)      // fragments make equipment
  FLAG(int, PlayerStatus)  // fragments make a player
  FLAG(int, QuizAwardStatus)
  FLAG(int, LfsStatus)           // above 0: the fight spirits have a red dot
  FLAG(int, SocietyMaintenance)  // upkeep actions left
  FLAG(int, SocietyGuildBattle)
  FLAG(int, InfiPlayerCuer)  // a player is cured
  FLAG(int, FootBallClassAward)
  FLAG(int, FootBallClassTip)
  FLAG(int, PlayerAppoint)
  FLAG(int, PeakTeamId)  // above 0: the player is in a team
  FLAG(int, NewAssistantStatus)
  FLAG(int, TeensStatus)
  FLAG(int, NewDebrisStatus)
  FLAG(int, TaNewCardTip)  // the training academy has a card
  FLAG(int, AssistantAwardStatus)
  FLAG(int, InfyCardTip)  // the infirmary has a package
  FLAG(int, BwcStatus)    // best world cup
  FLAG(int, BwcAward)
  FLAG(int, SummitStatus)
  // The next three fields are 1 if the value has to be requested.
  FIELD(int, NeedRequestUserTip, 1)
  FIELD(int, NeedRequestCostTip, 1)
  FIELD(int, NeedRequestDebrisTip)
  FIELD(bool, HomePage)
  FIELD(int, OldDiamond)  // diamonds at the last check
};

#undef FLAG
