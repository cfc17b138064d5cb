/*
 * Registers six youth training screens. Two open without arguments; the other four first fill
 * their objects by hand or from the shared teens data, so their state does not depend on how far
 * the club has trained.
 */
#include "Scenes/Staff/TeensTraining/TeensDayTrainLayer.h"
#include "Scenes/Staff/TeensTraining/TeensInspectLayer.h"
#include "Scenes/Staff/TeensTraining/TeensPlayerAttPop.h"
#include "Scenes/Staff/TeensTraining/TeensPlayerReportLayer.h"
#include "Scenes/Staff/TeensTraining/TeensSelectPop.h"
#include "Scenes/Staff/TeensTraining/TeensTrainPop.h"
#include "sample/content/Staff/Teens/youth.h"
#include "sample/world/screen.h"

namespace {

Ref<TeensTrainPop> youthItems() {
  TeensDayTrainVo day;
  // 240 of 500 shows the day's training a little under half done.
  day.setTrainCurNum(240);
  day.setTrainNeedNum(500);
  day.setMaxGoodWill(100);
  return make<TeensTrainPop>(day);
}

Ref<TeensPlayerAttPop> youthPoints() {
  TeensPlayerReportVo report;
  // Assigned by value, so the report keeps the player after the temporary youth is gone.
  report.playerVo = *sample::youth();
  report.setMaxAttr(300);
  // The free points equal their maximum, so none has been spent yet.
  report.setFreedomAttr(30);
  report.setMaxFreedomAttr(30);
  // The same eight figures, in the same order, that youth() gives its player.
  report.curAttVo.values = {196, 150, 155, 110, 110, 110, 110, 110};
  report.curAttVo.setBase(136);
  report.curAttVo.setGrow(7);
  report.curAttVo.setMaxGrow(11);
  report.targetAttVo.values = assess::targets(1000, 200, 5);
  return make<TeensPlayerAttPop>(report);
}

Ref<TeensSelectPop> youthSkills() {
  TeensPlayerAssessVo row;
  // Fills the row that offerOf() reads its options from, so it has to come first.
  TeensData::getInstance()->getPlayrAssesssData(1, 5, 5, 1, row);
  return make<TeensSelectPop>(assess::offerOf(row, 0).options, TeensSelectPop::Choice{.kind = assess::kSkill},
                              TeensSelectPop::Chosen());
}

Ref<TeensInspectLayer> youthChanges() {
  // Number 1 is the youth whose entry carries an assessment id, 4, and the layer is given that id.
  const Ref<TeensPlayerVo> youth = sample::youth();
  youth->setResetAssTemp("2#3#40#全能前锋");
  return make<TeensInspectLayer>(*youth, youth->getAssessmentId(), Dictionary<TeensTalkVo>{});
}

const Screen youthTrainingScreens[] = {{"youth training", +[] { return make<TeensDayTrainLayer>(); }},
                                       {"youth items", &youthItems},
                                       {"youth report", +[] { return make<TeensPlayerReportLayer>(); }},
                                       {"youth points", &youthPoints},
                                       {"youth skills", &youthSkills},
                                       {"youth changes", &youthChanges}};

}  // namespace
