#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Readers/Lists.h"

// Reads player cards from responses: first the entry's members, then the player table, the academy, the remould, the
// choices of the newer remould, the breakthrough, the honour player and the attributes. A CardForm says which of these
// a response needs.
//
//   ReformsByOwner reforms;                                  // another club's lineup, which is only shown
//   readReforms(list(data, "playerReformAdd"), reforms);
//   CardForm form = CardForm::shown(&reforms);
//   form.specialClub = integer(data, "icon");
//   readCards(list(data, "playerList"), form, lineupDic);    // by instance id
//
//   CardForm form = CardForm::squad(&store.reformAddDic, &store.honorPlayerDic);  // a squad whose power is computed
//   form.more = kRented;                                     // members that only this response has
//   readCards(list(data, "playerBattleInstance"), form, store.playerDic);          // by instance id
//
// The club's own cards: OwnedCards.h.

// Members of entries. If "number", "skinAttr" or "reformSenior" is missing, the card keeps its initial value.
namespace cardFields {
using List = Fields<PlayerInstanceVo>;
extern const List kShort;      // "i", "p", "l" ...: whole squads
extern const List kShown;      // "id", "playerId", "status" ...: lineups that are only shown
extern const List kCondition;  // "day", "power", "injuryTime": additional members of some of those lineups
// What the player table gives:
extern const List kLooks;     // name, club, picture, position, skills
extern const List kTemplate;  // the same, and the growth and the twelve attributes
}  // namespace cardFields

// How the cards of a response are read: the members that its entries have, and what is added to them.
struct CardForm {
  enum When { Never, IfBegun, Always };
  static constexpr int kUsersClub = -1, kTablesClub = -2;

  static CardForm shown(const ReformsByOwner* reforms);
  static CardForm squad(const ReformsByOwner* reforms, const Dictionary<HonourPlayerVo>* honours);

  cardFields::List fields{}, more{};
  cardFields::List fromTable = cardFields::kTemplate;
  const Dictionary<PlayerInstanceVo>* academy = nullptr;  // templates by player id; null: those of the user's academy
  bool academyInEntry = false;   // entries with "academyStatus" 1 contain name, picture, position and club
  int specialClub = kUsersClub;  // the club of players who play for their owner's club
  // If not 0: the country of players who play for their owner's club, and of youth players. specialClub is then
  // ignored.
  int ownersCountry = 0;
  When remould = IfBegun, senior = IfBegun;
  bool remouldSkins = true;
  const ReformsByOwner* reforms = nullptr;
  bool usersReforms = false;    // uses the choices in the team state instead
  bool relationChoice = false;  // also uses the chosen attribute of the relations with players
  bool attributes = true;       // false: no growth and no line ratings, and of the breakthrough only the position
  const Dictionary<HonourPlayerVo>* honours = nullptr;  // by honour id
  // True: the honour player's record says to whom he is bound. False: the card's member "honorPlayer" does.
  bool boundInRecord = false;
  bool relations = false;    // fills relationDic for youth players and for cards in the lineup or on the bench
  const char* nobody = "0";  // the owner of a card that names none, for choices that are stored by owner
};

Ref<PlayerInstanceVo> readCard(const Json::Value& entry, const CardForm& form);
void readCards(const Json::Value& entries, const CardForm& form,
               Dictionary<PlayerInstanceVo>& byId);  // replaces the cards

// The two halves of readCard(), for callers that set something between them.
void readCardMembers(PlayerInstanceVo& card, const Json::Value& entry, cardFields::List fields);
void completeCard(PlayerInstanceVo& card, const CardForm& form,
                  const Json::Value& entry = Json::Value::nullSingleton());
