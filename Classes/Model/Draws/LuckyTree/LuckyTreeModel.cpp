#include "Model/Draws/LuckyTree/LuckyTreeModel.h"

#include "Model/Readers/OneGoods.h"

namespace {

constexpr FieldOf<LuckyTreeTreeVo> kTree[] = {{"onceCost", &LuckyTreeTreeVo::mOneConsume},
                                              {"tenTimesCost", &LuckyTreeTreeVo::mTenConsume},
                                              {"demand", &LuckyTreeTreeVo::mOpenTimes},
                                              FIELDS(LuckyTreeTreeVo, TreeId, OpenStatus, Vip)};
constexpr FieldOf<LuckyTreeTreePrize> kFruit[] = {{"desc", &LuckyTreeTreePrize::mPopDes},
                                                  {"status", &LuckyTreeTreePrize::mPopStatus},
                                                  FIELDS(LuckyTreeTreePrize, Quality)};
constexpr FieldOf<LuckyTreePrizeVo> kReward[] = {{"status", &LuckyTreePrizeVo::mPrizeStatus},
                                                 {"demand", &LuckyTreePrizeVo::mZsNum},
                                                 {"awardId", &LuckyTreePrizeVo::mPrizeId}};

}  // namespace

void LuckyTreeModel::onGetLuckyTreeInfoCb(const Json::Value& data) {
  setCountDownTime(integer(data, "countDown"));
  setLuckDrawNum(integer(data, "drawNum"));
  setLegendaryPoint(integer(member(data, "costProp"), "num"));

  const Json::Value& trees = list(data, "treeList");
  readList(treeDic, trees, kTree);
  for (auto [place, tree] : treeDic) {
    const Json::Value& entry = trees[static_cast<int>(place)];
    const Json::Value& prizes = list(entry, "propList");
    readList(tree.treePrizeDic, prizes, kFruit);
    // If the response has a number in place of the list, the tree does not count as empty.
    tree.setTreeStatus(!member(entry, "propList").isNumeric());
    for (auto [hangs, prize] : tree.treePrizeDic) {
      prize.goods = readOneGoods(member(prizes[static_cast<int>(hangs)], "prop"));
      if (prize.getPopStatus() == 0) tree.setTreeStatus(0);
    }
  }

  const Json::Value& rewards = list(data, "awardList");
  readList(progressPrizeDic, rewards, kReward);
  for (auto [place, reward] : progressPrizeDic)
    parseCommonAward(member(rewards[static_cast<int>(place)], "propList"), reward.goodsDic);
}
