#include "Model/Cards/PlayerSkin/PlayerSkinModel.h"

#include "Data/Names/Codes.h"

// The response to a choice of attributes has no data, and none of its codes is handled specially.
bool PlayerSkinModel::baseParser(const Json::Value& answer) {
  if (!choosesAttributes_) return BaseModel::baseParser(answer);
  setCode(integer(answer, "code"));
  if (getCode() == code::kSuccess) return true;
  return fail(member(answer, "msg").isNull() ? "data error" : text(answer, "msg"), getCode());
}

void PlayerSkinModel::onPlayerSkinCb(const Json::Value& data) {
  mAwardStatus = integer(data, "awardStatus");
  parseCommonAward(list(data, "propList"), propDic);
}
