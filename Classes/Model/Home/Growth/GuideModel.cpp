/*
 * Keeps the goals of the guide up to date: a claim returns the goals along with its rewards, so
 * both callbacks end in the same reader.
 */
#include "Model/Home/Growth/GuideModel.h"

void GuideModel::taskListCb(const Json::Value& data) {
  constexpr FieldOf<GuideTaskVo> kTask[] = {
      FIELDS(GuideTaskVo, Id, Type, Name, Desc, Level, Jump, NeedNum, Num, TaskStatus)};
  const Json::Value& tasks = member(data, "taskList");
  // A response without the list keeps the known tasks, whereas an empty list clears them.
  if (tasks.isNull()) return;
  taskDic.clear();
  for (const Json::Value& entry : list(data, "taskList")) {
    auto task = make<GuideTaskVo>();
    read(*task, entry, kTask);
    Dictionary<GoodsExVo> goods;
    parseCommonAward(list(entry, "propList"), goods);
    for (auto [place, one] : goods) task->award = Ref<GoodsExVo>(&one);  // only the last one is used
    taskDic.set(task->getType(), task);
  }
}

void GuideModel::awardCb(const Json::Value& data) {
  setMidGuideStatus(integer(data, "midGuideStatus"));
  parseCommonAward(list(data, "awardList"), awardDic);
  // This has no effect on the tasks if the response has no list of them.
  taskListCb(data);
}
