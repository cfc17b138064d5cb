#pragma once
#include <json/json.h>

// Reads pieces of the team state that several responses contain. Missing members keep their values.

// Reads the bonuses of every level that was reached in the hall of honour.
void readGlory(const Json::Value& data, const char* name);
// Reads when the cards end that keep up the players' condition ("statusVo") and stamina ("powerVo"). "isAll": the lists
// replace the old ones.
void readTeamCards(const Json::Value& cards, bool isAll);
