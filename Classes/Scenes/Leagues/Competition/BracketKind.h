#pragma once
#include "Scenes/Leagues/Competition/Tie.h"
#include "engine/scene/geometry.h"

// How the bracket of one competition looks and what its taps do.
struct BracketKind {
  // The picture at the winner's place. Heights count from the middle of that place.
  struct Plate {
    const char* picture;
    float scale = 1, y = 0;
    const char* effect = "";  // picture of a light that turns behind the first one
    bool named = true;        // the winner's flag and name are shown
    float flagY = 0, nameY = 0;
    const char* namePlate = "";
  };
  enum Replays { NoReplays, League, CrossServer };
  enum Badges { NoBadges, ByServer, ByChannel };

  Plate plate;
  bool twoLegs = false;
  bool showsUnrecorded = true;  // shows results of matches without a replay; otherwise their dates
  bool byes = true;
  Replays replays = League;
  bool previews = true;
  Badges badges = NoBadges;
  bool celebrates = false;  // shows the turning light once the winner is known

  // Returns whether a leg shows its score in place of its date. winnerOf() returns who has reached the next round.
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
