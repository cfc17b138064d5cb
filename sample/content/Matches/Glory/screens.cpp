/*
 * Lists the screens of the new glory road and of the old one. The stage, the sweep and the old
 * node share the same three drops from addGloryDrops, while the award texts of the start and the
 * sweep are read from GloryRoadAwardDesc. The two map screens hold nothing at first: they send a
 * start request on entering and add their layer when it is answered.
 */
#include "Scenes/Matches/Glory/GloryLayer.h"
#include "Scenes/Matches/Glory/GloryNewLayer.h"
#include "Scenes/Matches/Glory/GloryNewMatchLayer.h"
#include "Scenes/Matches/Glory/GloryNewPops.h"
#include "Scenes/Matches/Glory/GloryPops.h"
#include "sample/world/screen.h"

namespace {

void addGloryDrops(Dictionary<GoodsExVo>& drops) {
  // The current count serves as the next key, so drops are appended: an empty dictionary gets keys
  // 0, 1 and 2.
  for (const int item : {706, 701, 717}) drops.set(drops.count(), make<GoodsExVo>(3, item, 2));
}

Ref<GloryNewMatchInfoVo> gloryStage() {
  const auto stage = make<GloryNewMatchInfoVo>();
  stage->setId(440001);
  stage->setStoryId(1);
  stage->setMatchId(1);
  stage->setName("揭幕之战");
  stage->setDesc("看台早已座无虚席。对手近来状态正佳，只有拿下这场比赛，球队才能继续向冠军前进。");
  stage->setGloryName1(1);
  stage->setGloryName2(2);
  // Uses the count as the next key as well, so need() adds a new entry for each condition.
  for (const char* condition : {"赢得比赛", "至少打进 2 球", "失球不多于 2 个"})
    stage->conditionDic.need(stage->conditionDic.count()).setDesc(condition);
  addGloryDrops(stage->awardDic);
  return stage;
}

Ref<Layer> gloryStart() {
  // Both are made empty and filled through references below, before the pop receives them; only
  // the third argument, 1 or 2, tells the two requests apart.
  const auto big = make<GloryNewRoadAwardDescVo>(), small = make<GloryNewRoadAwardDescVo>();
  GloryRoadAwardDesc::getInstance()->getGloryRoadAwardDesc(1, 0, 1, *big);
  GloryRoadAwardDesc::getInstance()->getGloryRoadAwardDesc(1, 0, 2, *small);
  return make<GloryNewStartPop>(1, big, small, Call<>(), Call<int>());
}

Ref<Layer> glorySweep() {
  Dictionary<GloryNewSaodangVo> results;
  for (int place = 0; place < 3; ++place) {
    results.need(place).setId(place + 1);
    // The second result is left without drops, so the pop shows an empty stage between two full
    // ones. need() returns the entry made on the line above.
    if (place != 1) addGloryDrops(results.need(place).awardDic);
  }
  Dictionary<Box<std::string>> texts;
  GloryRoadAwardDesc::getInstance()->getGloryRoadAwardAllDesc(1, 0, texts);
  return make<GloryNewSaodangPop>(results, texts, Call<>(), Call<>());
}

Ref<Layer> oldGloryNode() {
  Dictionary<GoodsExVo> awards;
  addGloryDrops(awards);
  return make<GloryNodeInfoPop>(GloryNodeInfoPop::Info{"生死之战", "60%", "赢下上一场比赛", awards});
}

Ref<Layer> oldGloryWays() {
  Dictionary<GloryRoadVo> ways;
  // Only the first pair spells out its type, which settles the type of the whole list; the others
  // can then be plain braces.
  for (const auto& [title, about] : {std::pair<const char*, const char*>{"稳扎稳打", "按部就班，迎战实力相当的对手"},
                                     {"伤病来袭", "主力缺阵，替补们必须站出来"},
                                     {"抽中强敌", "提前遭遇夺冠热门，奖励也更丰厚"},
                                     {"天降大雨", "场地湿滑，传球更容易失误"}}) {
    GloryRoadVo& way = ways.need(ways.count());
    way.setTitle(title);
    way.setDesc(about);
  }
  // Marks one way as chosen, so that both looks can be seen side by side.
  ways.first()->setChoosed(1);
  return make<GloryRoadPop>(ways);
}

// This screen and the next one start the first road before they show it.
class GloryUnderWay : public Layer {
 public:
  void onEnter() override {
    Layer::onEnter();
    // Once open() has added its layer, entering again finds a child and sends nothing, so the road
    // is not started twice.
    if (children().empty()) start_.send(this, &GloryUnderWay::open, &GloryNewModel::selsetMatchType, 0);
  }

 private:
  void open() { add(make<GloryNewLayer>()); }
  // A member rather than a local, so that the request is still there after onEnter has returned.
  Pending<GloryNewModel> start_;
};

// Works like GloryUnderWay, but starts the road through the old model and adds the old layer.
class OldGloryUnderWay : public Layer {
 public:
  void onEnter() override {
    Layer::onEnter();
    if (children().empty()) start_.send(this, &OldGloryUnderWay::open, &GloryModel::gloryStart, 0);
  }

 private:
  void open() { add(make<GloryLayer>()); }
  Pending<GloryModel> start_;
};

// The plain entries show the layer with the account as it is; the map entries show the same layer
// after a road has been started.
const Screen gloryScreens[] = {{"glory", +[] { return make<GloryNewLayer>(); }},
                               {"glory map", +[] { return make<GloryUnderWay>(); }},
                               {"glory stage", +[] { return make<GloryNewMatchLayer>(gloryStage()); }},
                               {"glory start", &gloryStart},
                               {"glory sweep", &glorySweep},
                               {"glory event", +[] { return make<GloryNewRoadPop>(gloryStage(), Call<>()); }},
                               {"glory reset", +[] { return make<GloryNewTipPop>(Call<>()); }},
                               {"old glory", +[] { return make<GloryLayer>(); }},
                               {"old glory map", +[] { return make<OldGloryUnderWay>(); }},
                               {"old glory step", +[] { return make<GloryGoForwardPop>(10, 4, 3, PopCallback()); }},
                               {"old glory node", &oldGloryNode},
                               {"old glory ways", &oldGloryWays},
                               {"old glory end", +[] { return make<GloryEndPop>(true, nullptr, Call<>{}); }}};

}  // namespace
