#pragma once
#include "Model/Leagues/Summit/SummitRecords.h"
#include "Scenes/Common/Competition/Fixture.h"

class Widget;

// A fixture counts as played once its time has come on the server's clock. Its status doesn't matter.
Fixture fixtureOf(const SummitSaiChenVo& match, int season);

std::string serverTag(int channel, int sid);        // "S12" or "A7"; "" for other channels
std::string taggedName(const Fixture::Side& side);  // "name_S12"
std::string crestOf(const Fixture::Side& side);

// Shows crest, name and server of both clubs, in "zhuIcon", "zhuName", "zhuSid" and "keIcon", "keName", "keSid".
void showSummitClubs(Widget& box, const Fixture& fixture);
