#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"

// Honour players out of answers: the records that the server sends, and the complete cards made of them.
//   readHonourRecords(list(data, "honorBaseData"), store.honourRecordDic);  // another squad's, for its CardForm
//   user.honourCardDic.set(record->getId(), makeHonourCard(*record, HonourSource::OwnList));

// The login, the list of the whole squad, the list of the honour players alone.
enum class HonourSource { Login, Squad, OwnList };

Ref<HonourPlayerVo> readHonourRecord(const Json::Value& entry);
Ref<PlayerInstanceVo> makeHonourCard(const HonourPlayerVo& honour, HonourSource source);
// By honour id, in place of what was there.
void readHonourRecords(const Json::Value& entries, Dictionary<HonourPlayerVo>& records);
void readHonourPlayers(const Json::Value& entries, HonourSource source, Dictionary<HonourPlayerVo>& records,
                       Dictionary<PlayerInstanceVo>& cards);
// The "honorPlayerList" of an answer into team state.
void readUsersHonourPlayers(const Json::Value& data, HonourSource source);

// Level, star, grade, skill and bindings of the honour player on a card.
void takeHonourLevels(PlayerInstanceVo& card, const HonourPlayerVo& honour);
// What the honour player adds to the attributes. "base" is the player's template, and is changed; "boundType" the grow
// type of the player that the honour player is bound to.
void addHonour(PlayerInstanceVo& card, PlayerInstanceVo& base, int boundType);
inline constexpr int kUnboundType = -1;
// The honour card behind an owned card takes its sublimation levels, and gets its power anew.
void lendSublimation(const PlayerInstanceVo& owned);
