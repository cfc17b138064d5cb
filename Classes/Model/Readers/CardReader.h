#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Readers/Lists.h"

// Player cards out of answers: the entry's members, then the player table, the academy, the remould, the choices of the
// newer remould, the breakthrough, the honour player and the attributes. A form says which of these an answer has.
//
//   ReformsByOwner reforms;                                  // another club's lineup, to look at
//   readReforms(list(data, "playerReformAdd"), reforms);
//   CardForm form = CardForm::shown(&reforms);
//   form.specialClub = integer(data, "icon");
//   readCards(list(data, "playerList"), form, lineupDic);    // by instance id
//
//   CardForm form = CardForm::squad(&store.reformAddDic, &store.honorPlayerDic);  // a squad whose power is computed
//   form.more = kRented;                                     // members that only this answer has
//   readCards(list(data, "playerBattleInstance"), form, store.playerDic);          // by instance id
//
// The club's own cards: OwnedCards.h.

// Members of entries. Without "number", "skinAttr" or "reformSenior" a card keeps its start value.
namespace cardFields {
using List = Fields<PlayerInstanceVo>;
extern const List kShort;      // "i", "p", "l" ...: whole squads
extern const List kShown;      // "id", "playerId", "status" ...: lineups to look at
extern const List kCondition;  // "day", "power", "injuryTime": what some of those lineups add
// What the player table gives:
extern const List kLooks;     // name, club, picture, position, skills
extern const List kTemplate;  // these, the growth and the twelve attributes
}  // namespace cardFields

struct CardForm {
  enum When { Never, IfBegun, Always };
  static constexpr int kUsersClub = -1, kTablesClub = -2;

  static CardForm shown(const ReformsByOwner* reforms);
  static CardForm squad(const ReformsByOwner* reforms, const Dictionary<HonourPlayerVo>* honours);

  cardFields::List fields{}, more{};
  cardFields::List fromTable = cardFields::kTemplate;
  const Dictionary<PlayerInstanceVo>* academy = nullptr;  // templates by player id; none: those of the user's academy
  bool academyInEntry = false;   // with "academyStatus" 1 the entry has name, picture, position and club
  int specialClub = kUsersClub;  // of the players who play for their owner's club
  int ownersCountry = 0;         // not 0: those players and the academy's get this country, and no club
  When remould = IfBegun, senior = IfBegun;
  bool remouldSkins = true;
  const ReformsByOwner* reforms = nullptr;
  bool usersReforms = false;    // those of team state instead
  bool relationChoice = false;  // the chosen attribute of the relations with players counts too
  bool attributes = true;       // false: no growth and no line ratings, and of the breakthrough only the position
  const Dictionary<HonourPlayerVo>* honours = nullptr;  // by honour id
  bool boundInRecord = false;  // the honour player's record says to whom he is bound, not the card's "honorPlayer"
  bool relations = false;      // a card with a position gets its relations
  const char* nobody = "0";    // the owner of a card that names none, where choices go by owners
};

Ref<PlayerInstanceVo> readCard(const Json::Value& entry, const CardForm& form);
void readCards(const Json::Value& entries, const CardForm& form,
               Dictionary<PlayerInstanceVo>& byId);  // in place of what was there

// The two halves of readCard, for whoever has something to set between them.
void readCardMembers(PlayerInstanceVo& card, const Json::Value& entry, cardFields::List fields);
void completeCard(PlayerInstanceVo& card, const CardForm& form,
                  const Json::Value& entry = Json::Value::nullSingleton());
