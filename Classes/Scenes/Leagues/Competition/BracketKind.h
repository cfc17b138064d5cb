#pragma once
#include "Scenes/Leagues/Competition/Tie.h"
#include "engine/scene/geometry.h"

// How the bracket of one competition looks and what its taps do.
struct BracketKind {
  // The winner's place. Heights count from its middle.
  struct Plate {
    const char* picture;
    float scale = 1, y = 0;
    const char* effect = "";  // turns behind it
    bool named = true;        // it shows the winner's flag and name
    float flagY = 0, nameY = 0;
    const char* namePlate = "";
  };
  enum Replays { NoReplays, League, CrossServer };
  enum Badges { NoBadges, ByServer, ByChannel };

  Plate plate;
  bool twoLegs = false;
  bool showsUnrecorded = true;  // the result of a match without a replay; else its date stays
  bool byes = true;
  Replays replays = League;
  bool previews = true;
  Badges badges = NoBadges;
  bool celebrates = false;  // the effect turns once the winner is known

  // Whether the leg shows its score in place of its date, and who has gone on.
  bool showsScore(const Tie::Leg& leg) const;
  Tie::Winner winnerOf(const Tie& tie) const;
};

namespace bracket {

inline constexpr BracketKind::Plate kPlainPlate{.picture = "zx_win1.png", .nameY = -25, .namePlate = "zx_name.png"};
inline constexpr BracketKind::Plate kAlliancePlate{
    .picture = "lm_win.png", .scale = 0.5f, .effect = "gjeft.png", .flagY = 39, .nameY = -23};

inline constexpr BracketKind kAssociation{.plate = kPlainPlate, .showsUnrecorded = false, .byes = false};
inline constexpr BracketKind kChampions{
    .plate = {.picture = "zx_win2.png", .scale = 0.5f, .effect = "gjeft.png", .flagY = 20, .nameY = -14},
    .twoLegs = true,
    .showsUnrecorded = false};
inline constexpr BracketKind kAllianceLegs{.plate = kAlliancePlate, .twoLegs = true};
inline constexpr BracketKind kAllianceKnockOut{.plate = kAlliancePlate};
inline constexpr BracketKind kCrossServer{
    .plate = {.picture = "kf_juesai.png", .y = 10, .effect = "kfeft.png", .named = false},
    .replays = BracketKind::CrossServer,
    .previews = false,
    .badges = BracketKind::ByServer,
    .celebrates = true};
inline constexpr BracketKind kFuzion{
    .plate = kPlainPlate, .replays = BracketKind::NoReplays, .previews = false, .badges = BracketKind::ByChannel};

}  // namespace bracket
