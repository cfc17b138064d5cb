#include "Data/Items/CapriciousCardInfo.h"

namespace {

constexpr FieldOf<CapriciousCardMapVo> kCapriciousCardFields[] = {FIELDS(CapriciousCardMapVo, Id, Suit, Number, Icon,
                                                                         Name, quality, AwardType, ComposeNum,
                                                                         DecomposeNum, Weight, MaxNum, Sort)};
const Table<CapriciousCardMapVo> capriciousCardTable{Db::Cache, "common_capricious_card_info", kCapriciousCardFields};

}  // namespace

void CapriciousCardInfo::getAllCapriciousCardMap(Dictionary<CapriciousCardMapVo>& cards) {
  capriciousCardTable.all(cards, &CapriciousCardMapVo::mId, "order by sort asc");
}

void CapriciousCardInfo::getCapriciousCardInfoById(int id, CapriciousCardMapVo& card) {
  capriciousCardTable.one(card, "where id = ?", id);
}
