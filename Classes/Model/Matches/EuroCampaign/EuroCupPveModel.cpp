/*
 * Handles the response to a campaign match, which comes either for the scripts or with full
 * lineups and a log for playback. Both kinds share the next opponents and the awards. After that
 * the scripted one only needs its totals, while the other has both elevens read before the
 * playback, and its pay only if the playback could be read.
 */
#include "Model/Matches/EuroCampaign/EuroCupPveModel.h"

namespace {

using Next = EuroCupPveModel;
constexpr FieldOf<Next> kNextMatch[] = {FIELDS(Next, MatchStatus),        {"param", &Next::mNextParam},
                                        {"atkName", &Next::mNextAtkName}, {"atkIcon", &Next::mNextAtkIcon},
                                        {"defName", &Next::mNextDefName}, {"defIcon", &Next::mNextDefIcon}};

}  // namespace

bool EuroCupPveModel::readScriptedScore(const Json::Value& data) {
  const Json::Value& match = member(data, "luaMatchvo");
  if (!require(match, {"matchlog"})) return false;
  home.score = integer(member(match, "matchlog"), "atkScore");
  away.score = integer(member(match, "matchlog"), "defScore");
  return true;
}

void EuroCupPveModel::onViewMatchCb(const Json::Value& data) {
  Json::Value before = teamBefore(0);
  before.removeMember("matchId");
  const bool scripted = isForScripts(data, before);
  // The two kinds have different required members. The fields of the next match stay untouched
  // unless this check and the one for "awardList" pass.
  if (scripted ? !readScriptedScore(data) : !require(data, {"atkPlayer", "defPlayer", "matchLog", "statistics"}))
    return;
  if (!require(data, {"awardList"})) return;
  read(*this, data, kNextMatch);
  readAwards(list(data, "awardList"));
  if (scripted) return readTotals(member(data, "teaminfo"));
  readEleven(home, member(data, "atkPlayer"), {.withState = true});
  readEleven(away, member(data, "defPlayer"), {.withState = true});
  if (readPlayback(data)) readPay(data);
}
