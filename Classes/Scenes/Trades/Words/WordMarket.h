#pragma once
#include "Model/Trades/Words/WordMarketModel.h"

// How the markets of two activities differ.
struct WordMarket {
  const WordCommands& commands;
  const char* ground;
  int formFrom = 1;               // after an own offer has ended, the form opens while so many can be made
  bool elseOwnOffers = false;     // with fewer the own offers come back
  bool asksAnewWhenGone = false;  // an offer that somebody else has taken
  const char* published = "";     // text
};
