/*
 * Reads the cards of the honour recruitment pools from the cache database.
 */
#include "Data/Players/CommonHonorJackpot.h"

namespace {

// The columns type, club and highlight have shorter names than their members, so they are paired
// by hand.
constexpr FieldOf<HorRecruiPlayerVo> kHonorJackpotCardFields[] = {FIELDS(HorRecruiPlayerVo, Id, JackpotType, PlayerId),
                                                                  {"type", &HorRecruiPlayerVo::mPlayerType},
                                                                  {"club", &HorRecruiPlayerVo::mPlayerClub},
                                                                  {"highlight", &HorRecruiPlayerVo::mHighlightType}};
const Table<HorRecruiPlayerVo> honorJackpotTable{Db::Cache, "common_honor_card_jackpot", kHonorJackpotCardFields};

}  // namespace

void CommonHonorJackpot::getAllJackpotInfo(Dictionary<HorRecruiPlayerVo>& cards) {
  // The key is the player's id, not the row's Id.
  honorJackpotTable.all(cards, &HorRecruiPlayerVo::mPlayerId);
}
