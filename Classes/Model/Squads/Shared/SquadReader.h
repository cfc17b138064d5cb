#pragma once
#include "Model/Readers/CardReader.h"
#include "Util/Team/SquadData.h"

// Sections of the answers that bring another competition's lineup. One that is not there leaves its table alone.

// "jerseysvo"; "dot": it also tells whether a kit can be evolved.
void readWornKit(const Json::Value& data, SquadData& squad, bool dot = true);
// Bonds, remoulds, skins and honour players; the honour players are gone without their section. Before the players.
void readOwnersLists(const Json::Value& data, SquadData& squad);
// "playerBattleInstance"; "more": the members that only this answer's entries have.
void readSquadPlayers(const Json::Value& data, SquadData& squad, cardFields::List more = {});
void readSquadPlayers(const Json::Value& data, SquadData& squad, const CardForm& form);
