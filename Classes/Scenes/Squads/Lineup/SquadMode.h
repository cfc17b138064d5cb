#pragma once
#include "Base/TextKey.h"
#include "Model/Squads/Lineup/SquadLineupModel.h"
#include "Scenes/Squads/Lineup/TacticsKind.h"
#include "Util/Team/Squad.h"

// What sets the lineup editor of one competition apart. It is a constant in that competition's folder; the clan's,
// in ClanLineupLayer.cpp, is the one to follow.
struct SquadMode {
  Squad& (*squad)();
  LineupRequests requests;
  TacticsKind tactics;
  const char* cardScreen = "NewCardInfoLayer";  // doors; this one gets a ShownCard
  const char* kitScreen = "";                   // "": no choice of kits
  int numbers = 1;                              // whose shirt numbers, as ClothNumberPop counts them
  TextKey statusTip{};                          // said when a loaded lineup needs attention

  // ---- the list
  void (*gather)() = nullptr;  // before the rows are made: adds whom the squad may take from the club
  long long (*score)(const PlayerInstanceVo&, int position) = nullptr;  // the highest comes first; none: lineupScore
  bool (*lists)(const PlayerInstanceVo&) = nullptr;                     // none: everybody who has signed
  bool filters = false;
  bool sortsAfterSwap = true;  // else the two rows change places
  bool rents = false;          // cards and rows show who is lent, and such a player stays outside
  bool freshSquad = true;      // the club's cards are fetched first when they are stale

  bool wounds = true;       // rows and ratings show them
  int bookings = 0;         // their style on the pitch, see CardSmallItem; 2: none
  bool ownCards = false;    // their screen offers skins and stamina
  bool pitchSkins = false;  // from the pitch it shows skins all the same
  bool cheers = false;      // the cheer page can be used, not only seen
  bool swipes = false;
  bool kitsAfterQuestion = true;  // the choice of kits opens by itself once the save question is settled
};
