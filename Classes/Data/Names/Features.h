#pragma once

// The features that open at a team level. Most of them have their number from the table of opening levels. A lesson of
// the tutorial has the same number as the feature that it explains.
enum class Feature {
  None,
  WorldRank = 14,
  Develop = 15,
  EquipGrowth = 16,
  Legend = 17,
  Relation = 19,
  Business = 20,
  Grounds = 21,
  EuroCup = 22,
  Promotion = 23,
  Society = 24,
  LegendStory = 25,
  Sublimation = 26,
  Assistant = 27,
  Bond = 31,
  Peak = 32,
  Haomen = 33,
  EquipRemould = 35,
  EquipIdentify = 36,
  CoachStudy = 37,
  FightSpirit = 38,
  Qualifying = 39,
  FitnessCenter = 40,
  CulturalTourism = 41,
  Cheerleaders = 42,
  // These features aren't in the table: their levels are fixed (Features.cpp).
  Fuzion = 1000,
  Nation,
  Champion,
  Contention,
  GloryRoad,
  GreenTrain,
  BestWorldCup,
  Palace,
  SuperDevelop,
  StadiumCheer,
};

int openingLevel(Feature feature);  // 0: the feature is always open
bool isOpen(Feature feature);       // at the club's present level

// The team level at which something opens: a fixed level, or that of a feature.
//   constexpr Room kRooms[] = {{"HorPlayerLayer", 75}, {"FightSpiritListLayer", Feature::FightSpirit}};
struct OpeningLevel {
  constexpr OpeningLevel(int level) : fixed(level) {}
  constexpr OpeningLevel(Feature feature) : feature(feature) {}
  operator int() const { return feature == Feature::None ? fixed : openingLevel(feature); }

  int fixed = 0;
  Feature feature = Feature::None;  // None: the level is fixed
};
