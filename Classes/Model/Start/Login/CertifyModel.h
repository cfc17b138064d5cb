#pragma once
#include "Model/Readers/Balances.h"
#include "Net/BaseModel.h"
#include "Util/Team/PropertyUtil.h"

// The player's real name and identity number, and the one award for having given them.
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
    storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});  // it holds what was won
  }
};
