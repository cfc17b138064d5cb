/*
 * Fills the news and the result of a like from the responses. Both news requests go through
 * readNews(), but only the news centre's adds the likes left.
 */
#include "Model/Grounds/Stadium/NewsCenterModel.h"

namespace {

constexpr FieldOf<NewsInfoVo> kNews[] = {FIELDS(NewsInfoVo, Id, Icon, Desc, LikeCount, LikeStatus)};

}  // namespace

void NewsCenterModel::readNews(const Json::Value& data) {
  setHeadStatus(integer(data, "headStatus"));
  read(headNews, member(data, "headNew"), kNews);
  readList(newsDic, member(data, "newList"), kNews);
}

void NewsCenterModel::onCenterList(const Json::Value& data) {
  readNews(data);
  setLikeCount(integer(data, "likeCount"));
}

// Leaves headNews, newsDic and LikeCount unchanged; callers must apply the new counts themselves.
void NewsCenterModel::onPraise(const Json::Value& data) {
  setPraseId(integer(data, "id"));
  setPraseLikeCount(integer(data, "likeCount"));
  setRemainCount(integer(data, "remainCount"));
  parseCommonAward(member(data, "propList"), awardDic);
}
