/*
 * Reads the state of a five-card game. The first response brings the activity's data and the
 * current hand, later ones only the hand, so the two groups of fields have separate tables.
 */
#include "Model/Readers/Deal.h"

#include "Model/Readers/Balances.h"
#include "engine/base/json.h"

namespace {

constexpr FieldOf<DealVo> kDealInfo[] = {FIELDS(DealVo, ActivityStatus, Time, StartPropNum, StartDiamond, PropScore)};
// Serves for reading and for takeDealt(), so a field added here is also copied there.
constexpr FieldOf<DealVo> kDealt[] = {
    FIELDS(DealVo, OlympicesStatus, ChangePropNum, ChangeDiamond, PropNum1, PropNum2)};
constexpr FieldOf<RioPokerVo> kDealtCard[] = {FIELDS(RioPokerVo, Type, Pro)};

}  // namespace

void DealModel::readInfo(const Json::Value& data) {
  read(deal, data, kDealInfo);
  read(deal, data, kDealt);
  readList(deal.proDic, member(data, "proList"), kDealtCard, &RioPokerVo::mType);
}

void DealModel::readDealt(const Json::Value& data) {
  read(deal, data, kDealt);
  readList(deal.proDic, member(data, "proList"), kDealtCard, &RioPokerVo::mType);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void takeDealt(DealVo& deal, const DealVo& dealt) {
  copy(deal, dealt, kDealt);
  // The cards are not in kDealt and need their own line.
  deal.proDic = dealt.proDic;
}
