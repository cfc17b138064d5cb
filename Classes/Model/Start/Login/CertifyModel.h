#pragma once
#include "Model/Readers/Balances.h"
#include "Net/BaseModel.h"
#include "Util/Team/PropertyUtil.h"

// Sends the player's real name and identity number, and claims the single award for them.
class CertifyModel : public BaseModel {
 public:
  Dictionary<GoodsExVo> awardDic;

  bool getCertify(const std::string& realName, const std::string& idNo, Call<> done) {
    return post(1626, {{"realName", realName}, {"idNo", idNo}}, done, Quiet);
  }
  bool getCertifyLingQu(Call<> done) { return post(2193, &CertifyModel::onCertifyLingQuCb, done); }

 private:
  void onCertifyLingQuCb(const Json::Value& data) {
    parseCommonAward(member(data, "awardList"), awardDic);
    for (auto [place, goods] : awardDic)
      PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
    storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});  // the new balance includes the award
  }
};
