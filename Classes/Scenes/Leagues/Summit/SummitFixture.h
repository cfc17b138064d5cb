#pragma once
#include "Model/Leagues/Summit/SummitRecords.h"
#include "Scenes/Common/Competition/Fixture.h"

class Widget;

// It counts as played once the server's clock has reached its time, whatever its status says.
Fixture fixtureOf(const SummitSaiChenVo& match, int season);

std::string serverTag(int channel, int sid);        // "S12", "A7"; nothing for other channels
std::string taggedName(const Fixture::Side& side);  // "name_S12"
std::string crestOf(const Fixture::Side& side);

// Crest, name and server tag of both clubs, in "zhuIcon", "zhuName", "zhuSid" and "keIcon", "keName", "keSid".
void showSummitClubs(Widget& box, const Fixture& fixture);
