#pragma once
#include "Model/Trades/Words/WordMarketModel.h"

// The differences between the markets of two activities.
struct WordMarket {
  const WordCommands& commands;
  const char* ground;
  int formFrom = 1;  // after an own offer has ended, the form for a new one opens if the club can make this many
  bool elseOwnOffers = false;     // whether the list of own offers opens otherwise
  bool asksAnewWhenGone = false;  // whether the offers are loaded again when another club was faster
  const char* published = "";     // key of the text that confirms a new offer
};
