#pragma once
#include <optional>

#include "Model/Readers/CardReader.h"

// A lineup that is only shown: one that the club has saved for a competition, or another club's. SquadView draws it.
//
//   void PeakModel::onDefenderCb(const Json::Value& data) {
//     read(*this, data, kDefender);
//     if (!readShownPlayers(data, defenderDic, {.specialClub = getIcon()})) fail(kListError);
//   }
//
// SavedLineupModel reads a whole response with a saved lineup.
struct ShownLineup {
  static constexpr int kNoBookings = 2;

  Dictionary<PlayerInstanceVo> players{};  // by position
  int formationId = 0;
  int club = 0;  // number or icon of the club whose kit the players wear; for the set bonus it counts as their own club
  std::optional<int> kit{};  // empty: the club's plain kit
  int coachId = 0;
  int front = 0, middle = 0, back = 0, power = 0;
  int cardType = kNoBookings;  // the style of the starters' booking marks
};

// The ways in which the responses differ.
struct LineupForm {
  int specialClub = CardForm::kUsersClub;  // the club of players who play for their owner's club
  cardFields::List more{};                 // members in addition to cardFields::kShown
  int noNumber = -1;                       // the shirt number of an entry without "number"
  bool bookings = false;                   // entries have "cardType" and "cardNum"
  bool extras = false;                     // youth and honour players have "extraAdd"
};

inline constexpr const char* kListError = "list error";

// Reads "playerList" with the choices of "playerReformAdd", and replaces the players. Returns false, and changes
// nothing, if the list is missing.
bool readShownPlayers(const Json::Value& data, Dictionary<PlayerInstanceVo>& byPosition, const LineupForm& form = {});
