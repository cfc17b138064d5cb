#pragma once
#include <optional>

#include "Model/Readers/CardReader.h"

// A lineup to look at: one that the club has saved for a competition, or another club's. SquadView shows it.
//
//   void PeakModel::onDefenderCb(const Json::Value& data) {
//     read(*this, data, kDefender);
//     if (!readShownPlayers(data, defenderDic, {.specialClub = getIcon()})) fail(kListError);
//   }
//
// The answer with a saved lineup is read whole by SavedLineupModel.
struct ShownLineup {
  static constexpr int kNoBookings = 2;

  Dictionary<PlayerInstanceVo> players{};  // by position
  int formationId = 0;
  int club = 0;              // its number or its icon: whose kit they wear, and whom special players join
  std::optional<int> kit{};  // none: the club's plain one
  int coachId = 0;
  int front = 0, middle = 0, back = 0, power = 0;
  int cardType = kNoBookings;  // the style of the starters' booking marks
};

// How the answers differ.
struct LineupForm {
  int specialClub = CardForm::kUsersClub;  // of the players who play for their owner's club
  cardFields::List more{};                 // members beside cardFields::kShown
  int noNumber = -1;                       // the shirt of an entry without "number"
  bool bookings = false;                   // "cardType", "cardNum"
  bool extras = false;                     // youth and honour players bring "extraAdd"
};

inline constexpr const char* kListError = "list error";

// "playerList" with the choices of "playerReformAdd", in place of what was there. False, and nothing changed, when the
// list is missing.
bool readShownPlayers(const Json::Value& data, Dictionary<PlayerInstanceVo>& byPosition, const LineupForm& form = {});
