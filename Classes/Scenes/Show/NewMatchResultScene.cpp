#include "Scenes/Show/NewMatchResultScene.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Data/UserLevel.h"
#include "Scenes/Common/AnimatedLabels.h"
#include "Scenes/Show/MatchCommon.h"
#include "Util/AuditUtil.h"
#include "Util/UserData.h"
#include "engine/scene/stage.h"

namespace {

constexpr int kPriority = -129;

const MatchModel& model() { return *MatchCommon::getInstance()->model(); }

// How far the team is within its level, in percent.
float levelPercent(int level, long long total) {
  const long long from = UserLevel::getInstance()->getLevelMinExp(level),
                  to = UserLevel::getInstance()->getLevelMaxExp(level);
  return total < from || total > to || to <= from
             ? 0
             : static_cast<float>(total - from) * 100 / static_cast<float>(to - from);
}

}  // namespace

bool NewMatchResultScene::init() {
  takeTouches(kPriority);
  add(make<ColorLayer>());
  panel_ = add(make<Sprite>("showpannel.png"), size().middle());
  if (!MatchCommon::getInstance()->model()) return true;
  const int home = model().home.score, away = model().away.score;
  addScore();
  panel_->add(make<Sprite>(home > away    ? "showwin.png"
                           : home == away ? "pingju.png"
                                          : "showfail.png"),
              320, panel_->height() - 205);
  addStars(model().gains.stars);
  addExperience(model().gains);
  if (home >= away) addDrops(model().gains);
  addButtons(home >= away);
  return true;
}

void NewMatchResultScene::addScore() {
  const float y = panel_->height() - 112;
  int shown[2] = {model().home.score, model().away.score};
  const int all[2] = {shown[0], shown[1]};
  if (sweep_ == 0 && model().statistics) {
    shown[0] = shown[1] = 0;
    for (const Ref<MatchJinqiuVo>& goal : model().statistics->goals)
      if (goal->getType() == 1 || goal->getType() == 2) ++shown[goal->getType() - 1];
  }
  const struct {
    const std::string& name;
    float x, anchor, digits;
  } sides[] = {{model().home.name, 165, 1, 230}, {model().away.name, 475, 0, 410}};
  for (int i = 0; i < 2; ++i) {
    panel_->add(make<Label>(sides[i].name, 24.0f), sides[i].x, y)->setAnchor(sides[i].anchor, 0.5f);
    auto* digits =
        panel_->add(make<AtlasLabel>(std::to_string(shown[i]), "score002.png", 22.0f, 39.0f, '/'), sides[i].digits, y);
    digits->setAnchor(0.5f, 0.5f);
  }
  panel_->add(make<Label>(":", 34.0f), 320, y)->setAnchor(0.5f, 0.5f);
  if (all[0] == shown[0] && all[1] == shown[1]) return;
  const std::string penalties =
      format(StringHelp::get("matchresult.xml", "dianqiu"), all[0] - shown[0], all[1] - shown[1]);
  panel_->add(make<Label>(penalties, 22.0f, Color{3, 255, 255}), 320, y - 42)->setAnchor(0.5f, 0.5f);
}

void NewMatchResultScene::addStars(int stars) {
  auto* row = panel_->add(make<Sprite>("starbkg.png"), panel_->width() / 2, panel_->height() + 23);
  for (int i = 0; i < 3; ++i) {
    const Vec place{165.5f + 80 * static_cast<float>(i), 65.5f};
    row->add(make<Sprite>("star002_1t.png"), place);
    if (i >= stars) continue;
    auto* star = row->add(make<Sprite>("star002_2t.png"), place, 2);
    star->setScale(0.01f);
    star->run(act::sequence(
        {act::delay(0.6f + 0.5f * static_cast<float>(i)), act::scaleTo(0.4f, 1.2f), act::scaleTo(0.3f, 1)}));
  }
}

AtlasLabel* NewMatchResultScene::addCount(const char* caption, float x, int value) {
  const float y = panel_->height() - 268;
  panel_->add(make<Sprite>(caption), x, y);
  auto* count = panel_->add(make<AtlasLabel>("0", "num003.png", 35.0f, 62.0f), x + 66, y);
  count->setAnchor(0, 0.5f);
  count->setScale(0.5f);
  count->run(make<CountEffect>(1.0f, 0, value));
  return count;
}

void NewMatchResultScene::addExperience(const MatchGains& gains) {
  addCount("hdjy001.png", 125, gains.experience);
  addCount("hdjb001.png", 385, gains.coin);
  if (gains.newLevel > 0) addLevelBar(gains);
}

void NewMatchResultScene::addLevelBar(const MatchGains& gains) {
  const float y = panel_->height() - 318;
  const int gained = std::max(gains.newLevel - gains.oldLevel, 0);
  auto* level = panel_->add(make<Label>(format("Lv%d", gains.newLevel), 22.0f, colors::yellow), 92, y);
  level->setAnchor(0.5f, 0.5f);
  panel_->add(make<Sprite>("progress003_bg.png"), 354, y);
  auto* bar = panel_->add(make<ProgressBar>(make<Sprite>("progress003.png")), 354, y);
  bar->setAnchor(0.5f, 0.5f);
  const float from = levelPercent(gains.oldLevel, gains.oldTotal),
              to = std::max(levelPercent(gains.newLevel, gains.newTotal), 10.0f);
  std::vector<act::Any> steps{act::delay(0.5f)};
  for (int i = 0; i < gained; ++i) steps.push_back(act::progressFromTo(i == 0 ? 0.4f : 1, i == 0 ? from : 0, 100));
  steps.push_back(act::progressFromTo(gained ? 0.4f : 0.2f, gained ? 0 : from, to));
  bar->run(act::sequence(steps));
}

void NewMatchResultScene::addDrops(const MatchGains& gains) {
  const int count = static_cast<int>(gains.drops.size());
  for (int i = 0; i < count; ++i) {
    const GoodsExVo& goods = *gains.drops[static_cast<size_t>(i)];
    const Vec place = count <= 4 ? Vec{162 + 112 * static_cast<float>(i), 265}
                                 : Vec{140 + 90 * static_cast<float>(i % 5), 300 - 90 * static_cast<float>(i / 5)};
    auto* icon = panel_->add(make<Sprite>(format("%d.png", goods.getGoodsId())), place);
    if (icon->width() > 0) icon->setScale(80 / icon->width());
    auto* number = panel_->add(make<Label>(format("x%d", goods.getGoodsNum()), 18.0f), place + Vec{38, -34});
    number->setAnchor(1, 0.5f);
    number->setOutline(colors::black, 2);
  }
}

void NewMatchResultScene::addButton(const char* picture, float x, void (NewMatchResultScene::*handler)()) {
  const std::string name = picture;
  panel_->add(GmControl::createButton(name + "_1t.png", name + "_2t.png", "", {this, handler}, kPriority - 1), x, 80)
      ->setName("result " + name);
}

void NewMatchResultScene::addButtons(bool won) {
  if (!won) {
    auto* help = panel_->add(make<Sprite>("tongjipanel.png"), 320, 240);
    auto* guide = help->add(
        make<Sprite>(AuditUtil::getInstance()->getHelperImage(UserData::getInstance()->teamInfo.getClub())), 80, 68);
    guide->setScale(0.5f);
    auto* stronger = panel_->add(GmControl::createButton("bianqiang000_1t.png", "bianqiang000_2t.png", "",
                                                         {this, &NewMatchResultScene::strongerCallback}, kPriority - 1),
                                 400, 210);
    stronger->setName("stronger");
  }
  switch (sweep_) {
    case 0:
      addButton("bsck000", 120, &NewMatchResultScene::watchCallback);
      addButton("bstj000", 320, &NewMatchResultScene::statisticsCallback);
      addButton("jieshu000", 520, &NewMatchResultScene::endCallback);
      break;
    case 1:
      addButton("zcsd000", 220, &NewMatchResultScene::againCallback);
      addButton("jieshu000", 420, &NewMatchResultScene::endCallback);
      break;
    default:
      addButton("jieshu000", sweep_ == 3 ? 320 : 520, &NewMatchResultScene::endCallback);
  }
}

void NewMatchResultScene::answer(int button) {
  notifications::post("bisaitongji", make<Box<int>>(button));
  remove();
}

void NewMatchResultScene::leave() {
  if (left_) return;
  left_ = true;
  if (sweep_ == 0) stage::pop();
  remove();
}

void NewMatchResultScene::endCallback() {
  const int type = MatchCommon::getInstance()->matchType();
  if (type == 4) notifications::post("updatesaodang");
  if (type == 17) notifications::post("GloryLayerSaodang");
  leave();
}

void NewMatchResultScene::strongerCallback() {
  UserData::getInstance()->setHelpPop(true);
  leave();
}

void NewMatchResultScene::againCallback() {
  notifications::post("zaicisaodang");
  remove();
}
