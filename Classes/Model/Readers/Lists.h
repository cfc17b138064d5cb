#pragma once
#include "Data/Records/TeamRecords.h"

// Reads lists that are sent with cards: choices of the newer remould, bonds, skins. Each function replaces a dictionary
// of the club or of another squad.
//   if (hasList(data, "playerReformAdd")) readReforms(data["playerReformAdd"], user.playerReformAddDic);

// Returns whether the object contains this list, even an empty one. The server sends 0 for a missing list.
bool hasList(const Json::Value& object, const char* name);

// Returns "id-owner", the key for squads with cards of several clubs.
std::string ownerKey(long long id, const std::string& owner);

using ReformChoices = Dictionary<ReformUserVo>;        // of one card, by (type, first value)
using ReformsByOwner = TextDictionary<ReformChoices>;  // by ownerKey of the card
void readChoices(const Json::Value& entries, ReformChoices& choices);
void readReforms(const Json::Value& entries, Dictionary<ReformChoices>& byCard);
// "skinsById": the choices for skins are stored by the card's id alone.
void readReforms(const Json::Value& entries, ReformsByOwner& reforms, bool skinsById = false);

void readBonds(const Json::Value& entries, Dictionary<PlayerFetterItemVo>& byPlayer);
// The keys are made by ownerKey(). "owner": name of the member that contains the id of the bond's club.
void readBonds(const Json::Value& entries, TextDictionary<PlayerFetterItemVo>& byPlayerAndOwner, const char* owner);

void readSkins(const Json::Value& entries, Dictionary<PlayerSkinDataVo>& skins);
void readSkinChoices(const Json::Value& entries, TextDictionary<Box<int>>& choices);  // "uid-player-skin-type"

// Stores in the team state which players are lent to the country's team.
void readRecruits(const Json::Value& entries);
void readSupervisors(const Json::Value& ids);  // stores the cards that tutor the youth in the team state
// Stores in ClanUserData::corpsTypeDic which of the user's players are in other lineups or lent out.
void readCommittedCards(const Json::Value& entries);
