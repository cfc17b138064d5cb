#pragma once
#include <json/json.h>

// Pieces of team state that come with several answers. What an answer lacks stays as it was.

// What every reached level of the hall of honour brings.
void readGlory(const Json::Value& data, const char* name);
// How long the cards last that keep up the condition ("statusVo") and the stamina ("powerVo") of players. "isAll": the
// lists are in place of the old ones.
void readTeamCards(const Json::Value& cards, bool isAll);
