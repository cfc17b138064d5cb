// All kinds of matches, in the order of MatchCommon::Start.
#include "Model/Career/PlayerCareerPveModel.h"
#include "Model/Show/MatchViewModel.h"
#include "Scenes/Show/MatchCommon.h"

namespace {

using K = MatchCommon::Kind;

// The table stores these functions rather than models, so a model comes into being when the
// function is called, and each call makes a new one. The return type is the common base, which
// lets rows with different models share one field. This one serves types 1 and 6.
Ref<MatchModel> stage() { return make<PveModel>(); }
Ref<MatchModel> legend() { return make<MatchesLegendPveModel>(); }
// Shared by the three rows of type 3, which differ in command and sweep but fill the same kind of
// model.
Ref<MatchModel> career() { return make<PlayerCareerPveModel>(); }
// The most widely shared of the five: types 7, 8, 15, 18, 20 and 24 take it, so a change to what
// it makes reaches all of them.
Ref<MatchModel> view() { return make<MatchViewModel>(); }
// Used by types 12 and 19.
Ref<MatchModel> history() { return make<MatchHistoryModel>(); }

// The position of a row is its key: it must stand where its Start value points, so a new kind
// needs its row and its enumerator at the same place. Neither number can serve as a key instead.
// Type 7 fills six rows, and command 1751 occurs twice, once with type 7 and "league" and once
// with type 24 and "clanpvp". A field that a row leaves out keeps the default of Kind, and the
// designators must follow the order in which Kind declares its fields.
const K kKinds[] = {
    {.type = 1, .command = 1014, .player = K::Native, .gains = K::Team, .model = stage},
    {.type = 1, .command = 1049, .gains = K::Team, .sweep = 2, .model = stage},
    {.type = 2, .command = 1028, .gains = K::Jingli, .shortage = 304},
    {.type = 3, .command = 1073, .luaTypeName = "career", .gains = K::Team, .shortage = 303, .model = career},
    {.type = 3, .command = 1075, .gains = K::Team, .shortage = 303, .sweep = 1, .model = career},
    {.type = 3, .command = 1683, .gains = K::Team, .shortage = 303, .sweep = 3, .model = career},
    {.type = 4, .command = 1090, .luaTypeName = "legend", .gains = K::TeamAndYinji, .model = legend},
    {.type = 4, .command = 1091, .gains = K::TeamAndYinji, .sweep = 2, .model = legend},
    {.type = 5, .command = 1842, .luaTypeName = "wcclassreview", .player = K::Scripts},
    {.type = 5, .command = 1870, .luaTypeName = "wctopmatch", .player = K::Scripts},
    {.type = 5, .command = 1894, .luaTypeName = "nationmatch", .player = K::Scripts},
    {.type = 6, .command = 1096, .player = K::Native, .gains = K::Team, .model = stage},
    {.type = 7, .command = 1104, .luaTypeName = "league", .model = view},
    {.type = 7, .command = 1164, .luaTypeName = "emailviewmatch", .model = view},
    {.type = 7, .command = 1411, .model = view},
    {.type = 7, .command = 1410, .model = view},
    {.type = 7, .command = 1548, .player = K::Native, .model = view},
    {.type = 7, .command = 1751, .luaTypeName = "league", .model = view},
    {.type = 8, .command = 1108, .player = K::Native, .model = view},
    {.type = 9, .command = 1121, .luaTypeName = "friendmatch"},
    {.type = 10, .command = 1154, .luaTypeName = "haomen"},
    {.type = 11, .command = 1244, .luaTypeName = "bussiness", .shortage = 304},
    {.type = 12, .command = 1258, .luaTypeName = "eurocup2012", .gains = K::TeamButTili, .model = history},
    {.type = 13, .command = 1296, .player = K::Native, .moneyPop = 5},
    {.type = 14, .command = 1669, .luaTypeName = "stadiumcontention", .moneyPop = 6},
    {.type = 15, .command = 1337, .luaTypeName = "kuafu", .model = view},
    {.type = 16, .command = 1359, .luaTypeName = "peak"},
    {.type = 17, .command = 1694, .luaTypeName = "glory", .shortage = 303},
    {.type = 18, .command = 1383, .luaTypeName = "cseuroladder", .player = K::Native, .model = view},
    {.type = 19, .command = 1373, .player = K::Native, .model = history},
    {.type = 20, .command = 1530, .player = K::Native, .model = view},
    {.type = 21, .command = 1539, .player = K::Native},
    {.type = 22, .command = 1577, .luaTypeName = "legendstory"},
    {.type = 23, .command = 1643, .luaTypeName = "ladder"},
    {.type = 24, .command = 1751, .luaTypeName = "clanpvp", .player = K::Scripts, .model = view},
    {.type = 25, .command = 1773, .luaTypeName = "fiercepvp", .player = K::Scripts},
    {.type = 26, .command = 1804, .luaTypeName = "advertise", .player = K::Scripts},
    {.type = 26, .command = 1811, .luaTypeName = "advertise", .player = K::Scripts},
    {.type = 27, .command = 2002, .luaTypeName = "championcome", .player = K::Scripts},
    {.type = 27,
     .command = 2172,
     .luaTypeName = "greenChallenge",
     .player = K::Scripts,
     .failure = K::TextAndCall,
     .calledOnDone = false},
    {.type = 28, .command = 2027, .luaTypeName = "clanpmpvp", .player = K::Scripts, .failure = K::CallOnly},
    {.type = 29, .command = 2071, .luaTypeName = "bestworldcuppvp", .player = K::Scripts, .failure = K::CallAndText},
    {.type = 29, .command = 2184, .luaTypeName = "tacticalAdvance", .player = K::Scripts, .failure = K::CallAndText},
    {.type = 30, .command = 2262, .luaTypeName = "fightSpirit", .player = K::Scripts, .failure = K::CallAndText},
    {.type = 31, .command = 2284, .luaTypeName = "qualifying", .player = K::Scripts, .failure = K::CallAndText},
};

}  // namespace

// Plain indexing without a range check, so start must be a real kind and not kStarts itself. The
// reference points into a constant table with static lifetime and may be kept.
const MatchCommon::Kind& MatchCommon::kind(Start start) {
  // Stops the build when a row or an enumerator is added alone. It compares only the counts: two
  // rows swapped by mistake still compile and give each kind the other's command and model.
  static_assert(std::size(kKinds) == kStarts);
  return kKinds[start];
}
