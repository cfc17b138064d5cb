#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"

// Reads honour players from responses: the records that the server sends, and the complete cards that are made from
// them.
//   readHonourRecords(list(data, "honorBaseData"), store.honourRecordDic);  // another squad's, for its CardForm
//   user.honourCardDic.set(record->getId(), makeHonourCard(*record, HonourSource::OwnList));

// Which response contains the honour player: the login, the list of the whole squad, or the list of honour players.
enum class HonourSource { Login, Squad, OwnList };

Ref<HonourPlayerVo> readHonourRecord(const Json::Value& entry);
Ref<PlayerInstanceVo> makeHonourCard(const HonourPlayerVo& honour, HonourSource source);
// These two replace the old records, by honour id.
void readHonourRecords(const Json::Value& entries, Dictionary<HonourPlayerVo>& records);
void readHonourPlayers(const Json::Value& entries, HonourSource source, Dictionary<HonourPlayerVo>& records,
                       Dictionary<PlayerInstanceVo>& cards);
// Stores the "honorPlayerList" of a response in the team state.
void readUsersHonourPlayers(const Json::Value& data, HonourSource source);

// Copies level, star, grade, skill and bindings of the honour player to a card.
void takeHonourLevels(PlayerInstanceVo& card, const HonourPlayerVo& honour);
// Computes the honour player's bonus, and stores it in the card's additions (AddShemen ...). "base": the player's
// template, which is changed; "boundType": the grow type of the player that the honour player is bound to.
void addHonour(PlayerInstanceVo& card, PlayerInstanceVo& base, int boundType);
inline constexpr int kUnboundType = -1;
// Copies the sublimation levels of an owned card to the honour player bound to it, and computes his power again.
void lendSublimation(const PlayerInstanceVo& owned);
