#pragma once
#include "Data/Records/TeamRecords.h"

// The lists that come beside cards: choices of the newer remould, bonds, skins. Each reader fills a dictionary of the
// club or of another squad, in place of what was there.
//   if (hasList(data, "playerReformAdd")) readReforms(data["playerReformAdd"], user.playerReformAddDic);

// A list is there when it has entries or is empty; 0, or anything else, stands for none.
bool hasList(const Json::Value& object, const char* name);

// Squads with cards of several clubs tell them apart by "id-owner".
std::string ownerKey(long long id, const std::string& owner);

using ReformChoices = Dictionary<ReformUserVo>;        // of one card, by (type, first value)
using ReformsByOwner = TextDictionary<ReformChoices>;  // by ownerKey of the card
void readChoices(const Json::Value& entries, ReformChoices& choices);
void readReforms(const Json::Value& entries, Dictionary<ReformChoices>& byCard);
// "skinsById": the choices for skins stand under the card's id alone.
void readReforms(const Json::Value& entries, ReformsByOwner& reforms, bool skinsById = false);

void readBonds(const Json::Value& entries, Dictionary<PlayerFetterItemVo>& byPlayer);
// By ownerKey; "owner": the member that names with whom the bond is.
void readBonds(const Json::Value& entries, TextDictionary<PlayerFetterItemVo>& byPlayerAndOwner, const char* owner);

void readSkins(const Json::Value& entries, Dictionary<PlayerSkinDataVo>& skins);
void readSkinChoices(const Json::Value& entries, TextDictionary<Box<int>>& choices);  // "uid-player-skin-type"

void readRecruits(const Json::Value& entries);  // who is lent to the country's team, into team state
void readSupervisors(const Json::Value& ids);   // the cards that tutor the youth, into team state
// Which of the user's players are in other lineups or lent out, into ClanUserData::corpsTypeDic.
void readCommittedCards(const Json::Value& entries);
