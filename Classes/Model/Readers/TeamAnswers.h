#pragma once
#include <json/json.h>

// Reads pieces of the team state that several responses contain. Missing members keep their values.

// Reads the bonuses of every level that was reached in the hall of honour.
void readGlory(const Json::Value& data, const char* name);
// Reads how long the cards last that keep up the condition ("statusVo") and the stamina ("powerVo") of players.
// "isAll": the lists replace the old ones.
void readTeamCards(const Json::Value& cards, bool isAll);
