#include "Data/Items/CapriciousCardInfo.h"

namespace {

using Vo = CapriciousCardMapVo;
constexpr Field kCard[] = {FIELDS(CapriciousCardMapVo, Id, Suit, Number, Icon, Name, quality, AwardType, ComposeNum,
                                  DecomposeNum, Weight, MaxNum, Sort)};
const Table<Vo> table{Db::Cache, "common_capricious_card_info", kCard};

}  // namespace

void CapriciousCardInfo::getAllCapriciousCardMap(Dictionary<Vo>& cards) {
  table.all(cards, &Vo::mId, "order by sort asc");
}

void CapriciousCardInfo::getCapriciousCardInfoById(int id, Vo& card) { table.one(card, "where id = ?", id); }
