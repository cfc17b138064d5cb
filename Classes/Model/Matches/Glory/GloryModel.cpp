/*
 * Reads the state of the old glory roads, the ways of a step, claimed goods and the details of a
 * node. Lists of goods go through one helper, which replaces the old content and numbers the
 * records by key. A road is built as a separate record and joins the model only if its award and
 * node lists are present.
 */
#include "Model/Matches/Glory/GloryModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"

namespace {

void readPlainGoods(const Json::Value& entries, Dictionary<GoodsExVo>& goods) {
  constexpr FieldOf<GoodsExVo> kGoods[] = {{"type", &GoodsExVo::mGoodsType},
                                           {"id", &GoodsExVo::mGoodsId},
                                           {"num", &GoodsExVo::mGoodsNum},
                                           FIELDS(GoodsExVo, Icon1, Icon2, Icon3, Name, Desc)};
  goods.clear();
  readList(goods, entries, kGoods);
  // The entry's own "id" went to GoodsId, so the record's Id is set separately, from its key in
  // the dictionary.
  for (auto [place, one] : goods) one.setId(place);
}

// Returns null if a list is missing.
Ref<GloryInfoVo> readOldRoad(const Json::Value& entry) {
  constexpr FieldOf<GloryInfoVo> kRoad[] = {FIELDS(GloryInfoVo, GloryType, OpenStatus)};
  constexpr FieldOf<GloryNodeVo> kNode[] = {{"nodeId", &GloryNodeVo::mId},
                                            {"nodeStar", &GloryNodeVo::mStar},
                                            {"name", &GloryNodeVo::mTitle},
                                            FIELDS(GloryNodeVo, NodeStatus, Desc)};
  // The order has to match GloryInfoVo::awards, whose index a claim sends: 0 is the boss, 1 the
  // matches, 2 the stars.
  constexpr struct {
    const char *status, *goods;
  } kAwards[] = {{"bossAwardStatus", "bossAwardList"},
                 {"matchAwardStatus", "matchAwardList"},
                 {"starAwardStatus", "starAwardList"}};
  constexpr int kStartNode = 1;

  const auto road = make<GloryInfoVo>();
  read(*road, entry, kRoad);
  for (size_t i = 0; i < road->awards.size(); ++i) {
    const Json::Value& goods = member(entry, kAwards[i].goods);
    if (!goods.isArray()) return {};
    road->awards[i].status = integer(entry, kAwards[i].status);
    readPlainGoods(goods, road->awards[i].goods);
  }
  const Json::Value& nodes = member(entry, "gloryNodeRespVos");
  if (!nodes.isArray()) return {};
  readList(road->nodeDic, nodes, kNode, &GloryNodeVo::mId);
  // The start node counts as passed whatever status the server sent; a road without node 1 is left
  // as it is.
  if (GloryNodeVo* start = road->nodeDic.at(kStartNode)) start->setNodeStatus(GloryNodeVo::Passed);
  return road;
}

}  // namespace

void GloryModel::onGloryInfoCb(const Json::Value& data) {
  constexpr FieldOf<GloryModel> kState[] = {
      FIELDS(GloryModel, Huoli, GloryStatus, GloryType, DramaId, StartTime, EndTime)};
  read(*this, data, kState);
  gloryInfoDic.clear();
  for (const Json::Value& entry : list(data, "list")) {
    const Ref<GloryInfoVo> road = readOldRoad(entry);
    // One incomplete road fails the whole response; the roads read before it stay in the
    // dictionary.
    if (!road) return void(fail());
    gloryInfoDic.set(gloryInfoDic.count(), road);
  }
  if (gloryInfoDic.empty()) fail();
}

void GloryModel::onGloryForwardCb(const Json::Value& data) {
  constexpr FieldOf<GloryRoadVo> kWay[] = {FIELDS(GloryRoadVo, Title, Desc), {"check", &GloryRoadVo::mChoosed}};
  setNextNodeId(integer(data, "nextNodeId"));
  // The "huoli" of this response is the team's remaining stamina, while the field Huoli of this
  // model holds the price of a step.
  storeBalances(data, {{"huoli", &TeamInfoVo::mTili}});
  if (!hasList(data, "forwardVos")) return void(fail());
  // Cleared only after the check, so a response without the list keeps the ways of the previous
  // step.
  roadDic.clear();
  readList(roadDic, data["forwardVos"], kWay);
}

void GloryModel::onGloryLingquCb(const Json::Value& data) {
  if (!hasList(data, "list")) return void(fail());
  readPlainGoods(member(data, "list"), lingquDic);
}

void GloryModel::onGetGloryNodeInfoCb(const Json::Value& data) {
  constexpr FieldOf<GloryModel> kNode[] = {{"name", &GloryModel::mNodeTitle},
                                           {"probability", &GloryModel::mNodeInProbability},
                                           {"conditions", &GloryModel::mNodeCondition}};
  read(*this, data, kNode);
  readPlainGoods(member(data, "awardList"), nodeAwardDic);
  for (auto [place, one] : nodeAwardDic)
    if (one.getGoodsId() <= 0 || one.getGoodsType() <= 0 || one.getGoodsNum() <= 0) nodeAwardDic.remove(place);
}
