#pragma once
#include "Data/Record.h"

// What decides whether a feature shows a red dot: mostly 1 or a count, 0 for none. Answers and screens set it.
struct TipFlags {
  FIELD(int, MailCount)
  FIELD(int, LevelPackage)  // gift bags of team levels
  FIELD(int, RecruitCount)
  FIELD(int, FestStatus)        // new-year red envelopes
  FIELD(int, DiamondStatus)     // new server: diamonds
  FIELD(int, EqExchangeStatus)  // surprise convert
  FIELD(int, MallVipStatus)     // VIP gift
  FIELD(int, LegendPastStatus)
  FIELD(int, CoachJinjieStatus)  // a coach can advance
  FIELD(int, CoachAwakeStatus)
  FIELD(int, FormationStatus)   // formation study
  FIELD(int, WeekTaskStatus)    // weekly activity points
  FIELD(int, CoachAwardStatus)  // the assistant's award
  FIELD(int, LevelStatus)       // a kit can be upgraded
  FIELD(int, BusinessStatus)
  FIELD(int, DirectCostStatus)  // spending rewards
  FIELD(int, SingleRechargeStatus)
  FIELD(int, ActivityHuntStatus)  // treasure hunt
  FIELD(int, ActivityFundStatus)  // daily fund
  FIELD(int, OnTimeGatherStatus)
  FIELD(int, AnniversaryTaskStatus)
  FIELD(int, StartPackageStatus)  // opening gift
  FIELD(int, RedEnvelopStatus)
  FIELD(int, FootballTriviaStatus)
  FIELD(int, AdvertiseAwardStatus)
  FIELD(int, PlutusCatStatus)  // fortune cat
  FIELD(int, ScratchStatus)
  FIELD(int, DoubleElevenStatus)  // one of its windows is open
  FIELD(int, ResFindbackStatus)
  FIELD(int, FourYearGiftStatus)
  FIELD(int, FourYearBingoStatus)
  FIELD(int, AsianCupStatus)  // forecast
  FIELD(int, AsianCupBusStatus)
  FIELD(int, ZorUvStatus)
  FIELD(int, LuckyTreeStatus)
  FIELD(int, FootballTrialsStatus)
  FIELD(int, SpecialMaganizeStatus)
  FIELD(int, WriteLegendStatus)
  FIELD(int, NewSeverAward)
  FIELD(int, LuxuryBingoStatus)
  FIELD(int, ScoutMallStatus)
  FIELD(int, WorldHomeOpenStatus)  // world-cup hub
  FIELD(int, WorldHomeAwardStatus)
  FIELD(int, WorldCupTourOpenStatus)
  FIELD(int, WorldCupEggOpenStatus)
  FIELD(int, NationOpenStatus)
  FIELD(int, ChampionStatus)
  FIELD(int, ChampionAward)
  FIELD(int, FlipjoyStatus)
  FIELD(int, RedBagType)
  FIELD(int, RedBagChatId)
  FIELD(int, LuxurySign)
  FIELD(int, CumulativeLogin)
  FIELD(int, TacticalMatchStage)
  FIELD(int, TacticalMatchAwardStatus)
  FIELD(int, GuideGloryPalaceTip)
  FIELD(int, HonorLevelAndStarStatus)
  FIELD(int, HonorMallStatus)
  FIELD(int, EquipAchieveiTip)
  FIELD(int, EquipAchieveAward)
  FIELD(int, PlayerAchieveTip)
  FIELD(int, NationalCountryAwardTip)
  FIELD(int, EuroTrouTip)
  FIELD(int, AmerTrouTip)
  FIELD(int, LingTiliCount)   // free stamina to claim
  FIELD(int, Sign)            // signed in today
  FIELD(int, MenshenNum)      // shots left at the goalkeeper
  FIELD(int, DazhuanpanNum)   // draws left at the wheel
  FIELD(int, NoonLingTili)    // the window's answer has come: 12 to 17 o'clock
  FIELD(int, NightLingTili)   // 20 to 23
  FIELD(int, MiddleLingTili)  // 18 to 19
  FIELD(int, DailyTaskGiftCount)
  FIELD(int, DuikangCount)  // duels
  FIELD(int, ChatMsgNum)
  FIELD(int, LoginOk)            // the home scene is built
  FIELD(int, DatiCount)          // quiz award
  FIELD(int, NightDati)          // the quiz window's answer has come
  FIELD(int, RedPackageStatus)   // daily award
  FIELD(int, JijingAwardStatus)  // growth fund
  FIELD(bool, JijingOpenStatus)
  FIELD(bool, JijingBuyStatus)
  FIELD(int, ClubTrainingStatus)
  FIELD(int, TopMatchStatus)      // its daily window is open
  FIELD(int, CrossServerCurFall)  // season
  FIELD(int, CrossServerStatus)
  FIELD(int, FuztionMatchStatus)
  FIELD(int, TeamMatchStatus)
  FIELD(int, MidGuideStatus)  // 2: an award of the growth guide waits
  FIELD(int, ActivityOlypics)
  FIELD(int, AchievementStatus)
  FIELD(int, FiledNum, 1)   // state of the club grounds
  FIELD(int, CorpsTwoOpen)  // second stage of the clan
  FIELD(int, SignStatus)
  FIELD(int, RichStatus)
  FIELD(int, TowerStatus)
  FIELD(int, CupStatus)
  FIELD(int, StoryStatus)
  FIELD(int, GloryStatus)
  FIELD(int, GreenTrainOpen)
  FIELD(int, GreenTrainStatus)
  FIELD(int, FierceStatus)
  FIELD(int, PeakSweepStatus)
  FIELD(int, PveStatus)  // career
  FIELD(int, FiledTime)  // seconds until the building is ready
  FIELD(int, CoinTime)   // seconds until the grounds' coins are full
  FIELD(int, RechargeStatus)
  FIELD(int, ConsStatus)  // consumption rewards
  FIELD(int, BootUniverseStatus)
  FIELD(int, BootStatus)    // draws with special skills
  FIELD(int, EqStatus)      // fragments make equipment
  FIELD(int, PlayerStatus)  // fragments make a player
  FIELD(int, QuizAwardStatus)
  FIELD(int, LfsStatus)           // league fight
  FIELD(int, SocietyMaintenance)  // upkeep actions left
  FIELD(int, SocietyGuildBattle)
  FIELD(int, InfiPlayerCuer)  // a player is cured
  FIELD(int, FootBallClassAward)
  FIELD(int, FootBallClassTip)
  FIELD(int, PlayerAppoint)
  FIELD(int, PeakTeamId)  // above 0: in a team
  FIELD(int, NewAssistantStatus)
  FIELD(int, TeensStatus)
  FIELD(int, NewDebrisStatus)
  FIELD(int, TaNewCardTip)  // the training academy has a card
  FIELD(int, AssistantAwardStatus)
  FIELD(int, InfyCardTip)  // the infirmary has a package
  FIELD(int, BwcStatus)    // best world cup
  FIELD(int, BwcAward)
  FIELD(int, SummitStatus)
  FIELD(int, NeedRequestUserTip, 1)  // these three: ask the server
  FIELD(int, NeedRequestCostTip, 1)
  FIELD(int, NeedRequestDebrisTip)
  FIELD(bool, HomePage)
  FIELD(int, OldDiamond)  // at the last look
};
