#pragma once

// The modes whose matches look alike on the screens of a match.
enum class MatchType {
  None,
  Stage,  // of the club career
  WorldRank,
  Career,
  Legend,
  WorldCup,  // classic matches, top match, national teams
  EliteClub,
  Replay,
  First,  // of a new team
  Friend,
  NewEliteClub = 10,
  Business,
  EuroCup,
  Smackdown,
  Stadium,
  CrossServerReplay,
  Peak,
  Glory,
  EuroLadder,
  EuroHistory,
  StarsPrepare = 20,
  LegendReview,
  LegendStory,
  Ladder,
  ClanReplay,
  Fierce,
  Advertise,
  ChampionCome,  // and green training
  PromoteMelee,
  BestWorldCup,  // and the tactical campaign
  FightSpirit = 30,
  Qualifying
};
