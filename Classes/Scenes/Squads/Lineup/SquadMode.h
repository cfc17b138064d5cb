#pragma once
#include "Base/TextKey.h"
#include "Model/Squads/Lineup/SquadLineupModel.h"
#include "Scenes/Squads/Lineup/TacticsKind.h"
#include "Util/Team/Squad.h"

// How the lineup editor of one competition differs from that of the club, which has the default values. To give a
// competition a squad of its own, follow the clan's:
//
//   Util/Team/ClanUserData          the squad: a SquadData with its formulas, owners() and bonusRule()
//   Model/Squads/ClanLineup         its LineupRequests, and the reader of their responses (SquadReader.h)
//   Scenes/Squads/ClanLineup        ClanLineupLayer: a SquadMode, a KitMode and their two screens, with their doors;
//                                   ClanCardInfoLayer: a CardMode and an InfoLook; ClanCardValues: its bars
//   sample/content/Squads/ClanLineup, tests/Scenes/Squads/ClanLineup
//
// If its players wear equipment of their own, add squadGear() from GearStore.h, and a GearMode for the card's WearPage.
// To extend a page, derive from it as NewLineupImage does, and return the new page from SquadEditor::tabs().
struct SquadMode {
  // When the pitch page loads the lineup; "Always": on entry and after each save.
  enum Loads { Always, OnEntry, WhenStale };
  struct Pages {  // tags of the pages; 0: there is no such page
    int pitch = 100, list = 101, tactics = 102, cheer = 103;
  };
  struct Plate {                                                      // the plate with the set bonus, above the pitch
    const char *picture = "cp_club1.png", *pressed = "cp_club2.png";  // "": no plate
    float depth = 100, fontSize = 20;
  };

  Squad& (*squad)();
  LineupRequests requests;
  Loads loads = Always;
  TacticsKind tactics{};
  const char* cardScreen = "NewCardInfoLayer";  // name of a door that gets a ShownCard
  const char* kitScreen = "";                   // name of a door; "": kits can't be chosen
  int numbers = 1;                              // whose shirt numbers the pitch changes: a ClothNumberPop::Kind
  TextKey statusTip{};                          // shown when a loaded lineup needs attention

  // ---- the editor
  Pages pages{};
  // Null: everybody may. A player who doesn't manage the squad can try changes, but has no buttons to save or to choose
  // formations and kits. His changes are dropped without a question when he turns to another tab.
  bool (*manages)() = nullptr;
  bool cheers = false;  // the cheer page can raise levels; otherwise it only shows them
  bool swipes = false;
  float swipeLength = 10;  // shortest movement of a finger that turns the page, in points
  float ornament = 51;     // height of the picture above the tabs, over the top of the middle area
  // "no" to the question about unsaved changes drops them, even if the player wasn't leaving the tab
  bool refusalDiscards = false;

  // ---- the list
  void (*gather)() = nullptr;  // called before the rows are made; adds the club's players to the squad
  // Sort key of a row, highest first; null: lineupScore.
  long long (*score)(const PlayerInstanceVo&, int position) = nullptr;
  bool (*lists)(const PlayerInstanceVo&) = nullptr;  // whether a player is listed; null: no condition
  bool filters = false;
  bool sortsAfterSwap = true;      // otherwise the two rows only change places
  bool rents = false;              // cards and rows show loans, and lent players can't join the lineup
  bool freshSquad = true;          // outdated cards of the club are loaded first
  bool emptyPlacesInOrder = true;  // otherwise neighbouring empty places are listed in reverse order
  // Picture that marks a player, or ""; null: his club's badge.
  std::string (*badge)(const PlayerInstanceVo&) = nullptr;
  // Name shown in place of a lent player's stars; "" for others.
  std::string (*lender)(const PlayerInstanceVo&) = nullptr;
  bool appointments = true;  // players who are away on an appointment can't be moved
  bool honourStars = false;  // rows show every player's honour stars, and no honour marks

  // ---- the pitch, and what it shares with the list
  Plate plate{};
  bool kits = true;    // a button can show kits in place of the heads
  bool wounds = true;  // heads, rows and ratings show injuries
  int bookings = 0;    // style of the booking marks, see CardSmallItem::setCardType; 2: no marks, in the list neither
  bool ownCards = false;    // the card screen offers skins and stamina
  bool pitchSkins = false;  // cards that the pitch opens offer skins even without ownCards
};
