#pragma once

// The lessons of the tutorial (NewbieHelper), by the number that the team state and the server have for them. A stage
// of a lesson has the id lesson * 100 + stage in texts, pointers and notifications.
namespace lesson {

// A new club has these one after another, except kWear, kSecondMatch, kTactics and kLevelGifts: nothing begins them.
inline constexpr int kRecruit = 3;    // signs a star
inline constexpr int kSquadList = 4;  // puts him on the bench
inline constexpr int kLineup = 5;     // drags him from the bench into the lineup
inline constexpr int kFirstMatch = 6;
inline constexpr int kWear = 7;  // puts equipment on a player
inline constexpr int kSecondMatch = 8;
inline constexpr int kLevelUp = 9;
inline constexpr int kThirdMatch = 10;
inline constexpr int kTactics = 11;
inline constexpr int kLevelGifts = 12;
inline constexpr int kAnnouncement = 13;  // of the features that later levels open

inline constexpr int kCareerMatches[] = {kFirstMatch, kSecondMatch, kThirdMatch};

// These begin at team levels. If a lesson is about one of the features in Features.h, it has the feature's number.
inline constexpr int kWorldRank = 14;
inline constexpr int kDevelop = 15;
inline constexpr int kEquipGrowth = 16;
inline constexpr int kLegend = 17;
inline constexpr int kCup = 18;
inline constexpr int kRelation = 19;
inline constexpr int kBusiness = 20;
inline constexpr int kGrounds = 21;
inline constexpr int kEuroCup = 22;
inline constexpr int kPromotion = 23;
inline constexpr int kSociety = 24;
inline constexpr int kLegendStory = 25;
inline constexpr int kSublimation = 26;
inline constexpr int kAssistant = 27;
inline constexpr int kClan = 29;
inline constexpr int kBench = 31;

}  // namespace lesson
