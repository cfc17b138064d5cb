#pragma once
#include "Model/Readers/CardReader.h"
#include "Util/Team/SquadData.h"

// Read the sections of a response with the lineup of another competition. A missing section changes nothing, unless
// noted.

// "jerseysvo". "dot": the section also sets the red dot for kits that can be evolved.
void readWornKit(const Json::Value& data, SquadData& squad, bool dot = true);
// Bonds, remoulds, skins and honour players; without their section the honour players are cleared. Has to be called
// before readSquadPlayers().
void readOwnersLists(const Json::Value& data, SquadData& squad);
// "playerBattleInstance". "more": members that only this response has.
void readSquadPlayers(const Json::Value& data, SquadData& squad, cardFields::List more = {});
void readSquadPlayers(const Json::Value& data, SquadData& squad, const CardForm& form);
