#pragma once
#include <optional>

struct TeamInfoVo;

// The currency of a price or a balance. It selects the picture beside the amount:
//   add(make<LabelCoin>("5", 20.0f, Currency::Diamond), place);
enum class Currency {
  None = -1,
  Coin = 0,
  Diamond = 1,
  Gem = 2,
  Potential = 3,
  Score = 4,  // points of the world ranking
  Prestige = 5,
  EvolveStone = 6,
  LegendMark = 7,
  Chip = 8,
  Promotion = 9,
  SeniorMedicine = 10,
  Medicine = 11,
  Energy = 12,
  RelationWash = 13,
  RemouldMaterial = 14,
  FineDrawing = 15,
  MasterDrawing = 16,
  LegendDrawing = 17,
  RemouldLock = 18,
  PeakPoint = 19,
  EuroCupScore = 20,
  RioGold = 21,
  StarMallPoint = 22,
  Stamina = 23,
  RiseGem = 24,
  FlipFirstItem = 25,
  FlipSecondItem = 26,
  FlipScore = 27,
  ReviewTicket = 28,
  StarsLeagueCoin = 29,
  ClubSkill = 30,
  TreasurePoint = 31,
  ClanContribution = 32,
  Fans = 33,
  CapriceTicket = 34,
  CapriceSoul = 35,
  // The next two are points of the national day.
  RechargePoint = 36,
  ConsumePoint = 37,
  AnniversaryBadge = 38,
  BingoTicket = 39,
  EliteTicket = 40,
  LegendSoul = 41,
  TrainingCard = 42,
  LegendSoulItem = 43,
  Tupo = 44,
  RecruitCoupon = 45,
  HonourScore = 46,
  CampaignScore = 47,
  CoachTicket = 48,
  Streamer = 49,
  LuxuryBingoTicket = 50,
  Fitness = 51,
  AirTicket = 52,
  CheerHairband = 53,
  CheerPompon = 54,
  CheerShoes = 55,
  CheerShawl = 56,
  ActivePoint = 57,
  NationalCountryPoint = 58,
  SouvenirMaterial = 59,
  RecruitTicket = 1000,
  SeniorRecruitTicket = 1001,
  HonourRecruitTicket = 1002,
  PosterTicket = 1684,
  SeniorPosterTicket = 1685,
};

struct CurrencyIcon {
  const char* picture;  // "" for an unknown currency
  float scale = 0.8f;   // scale of the picture beside an amount
};
CurrencyIcon currencyIcon(Currency currency);
// Returns the amount that the team has, or nothing if the team's record doesn't contain the currency.
std::optional<long long> heldOf(Currency currency, const TeamInfoVo& team);
