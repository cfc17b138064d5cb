#pragma once
#include "Base/TextKey.h"
#include "Model/Squads/Lineup/SquadLineupModel.h"
#include "Scenes/Squads/Lineup/TacticsKind.h"
#include "Util/Team/Squad.h"

// What sets the lineup editor of one competition apart; a default is what the club's does. To give a competition a
// squad of its own, follow the clan's:
//
//   Util/Team/ClanUserData          the squad: a SquadData with its formulas, owners() and bonusRule()
//   Model/Squads/ClanLineup         its LineupRequests, and the reader of its answer (SquadReader.h)
//   Scenes/Squads/ClanLineup        ClanLineupLayer: a SquadMode, a KitMode and their two screens, with their doors;
//                                   ClanCardInfoLayer: a CardMode and an InfoLook; ClanCardValues: its bars
//   sample/content/Squads/ClanLineup, tests/Scenes/Squads/ClanLineup
//
// Where its players wear equipment of their own: squadGear() in GearStore.h, and a GearMode for the card's WearPage.
// A page that can do more is a subclass, as NewLineupImage is, and comes in by SquadEditor::tabs().
struct SquadMode {
  enum Loads { Always, OnEntry, WhenStale };  // "Always": after a save, too
  struct Pages {                              // their tags among the tabs; 0: there is no such page
    int pitch = 100, list = 101, tactics = 102, cheer = 103;
  };
  struct Plate {                                                      // the set bonus, above the pitch
    const char *picture = "cp_club1.png", *pressed = "cp_club2.png";  // "": none
    float depth = 100, fontSize = 20;
  };

  Squad& (*squad)();
  LineupRequests requests;
  Loads loads = Always;
  TacticsKind tactics{};
  const char* cardScreen = "NewCardInfoLayer";  // doors; this one gets a ShownCard
  const char* kitScreen = "";                   // "": no choice of kits
  int numbers = 1;                              // whose shirt numbers, as ClothNumberPop counts them
  TextKey statusTip{};                          // said when a loaded lineup needs attention

  // ---- the editor
  Pages pages{};
  // None: everybody. Who does not manage it can try what he likes, but has no buttons to save, to choose formations and
  // kits; what he has tried is gone without a question when he turns to another tab.
  bool (*manages)() = nullptr;
  bool cheers = false;  // the cheer page can be used, not only seen
  bool swipes = false;
  float swipeLength = 10;        // at least
  float ornament = 51;           // above the tabs, from the top of the middle area
  bool refusalDiscards = false;  // "no" to that question discards also where nothing has waited for it

  // ---- the list
  void (*gather)() = nullptr;  // before the rows are made: adds whom the squad may take from the club
  long long (*score)(const PlayerInstanceVo&, int position) = nullptr;  // the highest comes first; none: lineupScore
  bool (*lists)(const PlayerInstanceVo&) = nullptr;                     // none: everybody who has signed
  bool filters = false;
  bool sortsAfterSwap = true;      // else the two rows change places
  bool rents = false;              // cards and rows show who is lent, and such a player stays outside
  bool freshSquad = true;          // the club's cards are fetched first when they are stale
  bool emptyPlacesInOrder = true;  // else those in a row stand the other way round
  std::string (*badge)(const PlayerInstanceVo&) = nullptr;   // a picture, or ""; none: his club's
  std::string (*lender)(const PlayerInstanceVo&) = nullptr;  // of a recruit, in place of his stars; else ""
  bool appointments = true;                                  // who is out on one cannot come in
  bool honourStars = false;                                  // everybody's are those, and nobody is marked for it

  // ---- the pitch, and what both show
  Plate plate{};
  bool kits = true;         // heads can give way to kits
  bool wounds = true;       // heads, rows and ratings show them
  int bookings = 0;         // their style on the pitch, see CardSmallItem; 2: none, in the list neither
  bool ownCards = false;    // their screen offers skins and stamina
  bool pitchSkins = false;  // from the pitch it shows skins all the same
};
