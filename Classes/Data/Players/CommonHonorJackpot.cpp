#include "Data/Players/CommonHonorJackpot.h"

namespace {

using Vo = HorRecruiPlayerVo;
constexpr Field kCard[] = {FIELDS(HorRecruiPlayerVo, Id, JackpotType, PlayerId),
                           {"type", &Vo::mPlayerType},
                           {"club", &Vo::mPlayerClub},
                           {"highlight", &Vo::mHighlightType}};
const Table<Vo> table{Db::Cache, "common_honor_card_jackpot", kCard};

}  // namespace

void CommonHonorJackpot::getAllJackpotInfo(Dictionary<Vo>& cards) { table.all(cards, &Vo::mPlayerId); }
