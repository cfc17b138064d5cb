#include "Scenes/Show/NewMatchResultScene.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/LayerController.h"
#include "Control/TapItem.h"
#include "Data/UserLevel.h"
#include "Scenes/Common/AnimatedLabels.h"
#include "Scenes/Home/NewbieHelperOpen.h"
#include "Scenes/Show/LevelUp.h"
#include "Scenes/Show/MatchCommon.h"
#include "Scenes/Show/RewardCards.h"
#include "Scenes/Show/WonCards.h"
#include "Util/AuditUtil.h"
#include "Util/Channel.h"
#include "Util/PropertyUtil.h"
#include "Util/UserData.h"
#include "engine/scene/stage.h"

namespace {

constexpr int kPriority = -129;

// What a type of match shows below the result; the others show how the team has grown.
struct Block {
  int type;
  const char* caption;  // picture before the points; "": none
  bool stars = false;
  const char *file = "", *first = "", *second = "";  // or two lines of text, with points and items
};
constexpr Block kBlocks[] = {{2, "hdjf001.png"},
                             {9, ""},
                             {10, "hdjf002.png"},
                             {11, ""},
                             {13, "hdjf001.png"},
                             {14, "hdjf001.png"},
                             {16, "", false, "matchresult.xml", "peakjifen", "peakjinqiu"},
                             {17, ""},
                             {18, "hdjf001.png"},
                             {19, ""},
                             {20, "hdjf001.png"},
                             {21, "", true},
                             {22, "", true},
                             {23, "", false, "ladder.xml", "get_score1", "get_Prop"}};
// A loss in these modes brings no advice.
constexpr int kWithoutAdvice[] = {9, 12, 13, 16, 17, 18, 20, 23};

const MatchModel& model() { return *MatchCommon::getInstance()->model(); }

// Goods of these modes go to the team's stock at once; elsewhere cards and equipment join their lists.
void takeDrops(int type, const MatchGains& gains) {
  if (type != 2 && type != 11 && type != 17) return addWonCards(gains.drops);
  for (const Ref<GoodsExVo>& goods : gains.drops)
    PropertyUtil::updateProperty(goods->getGoodsType(), goods->getGoodsId(), goods->getGoodsNum());
}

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
  observe("matchresult", &NewMatchResultScene::leave);
  add(make<ColorLayer>());
  panel_ = add(make<Sprite>("showpannel.png"), size().middle());
  if (!MatchCommon::getInstance()->model()) return true;
  const int home = model().home.score, away = model().away.score;
  addScore();
  panel_->add(make<Sprite>(home > away    ? "showwin.png"
                           : home == away ? "pingju.png"
                                          : "showfail.png"),
              320, panel_->height() - 205);
  const MatchGains& gains = model().gains;
  const int type = MatchCommon::getInstance()->matchType();
  const auto* block = std::ranges::find(kBlocks, type, &Block::type);
  if (block == std::end(kBlocks)) {
    addStars(gains.stars);
    addExperience(gains);
  } else {
    if (block->stars) addStars(gains.stars);
    if (*block->caption) addCount(block->caption, 250, gains.points);
    if (type == 2 && gains.activityNum > 0) {
      const std::string more = StringHelp::get("matchresult.xml", gains.activityNum == 2 ? "jifen1" : "jifen2");
      panel_->add(make<Label>(format(more, gains.activityNum), 20.0f), 320, panel_->height() - 318)
          ->setAnchor(0.5f, 0.5f);
    }
    if (*block->file) {
      const bool lost = type == 23 && gains.points < 0;
      addLine(format(StringHelp::get(block->file, lost ? "get_score2" : block->first), gains.points), 330);
      addLine(format(StringHelp::get(block->file, block->second), gains.props), 430);
    }
  }
  if (gains.newLevel > gains.oldLevel && gains.oldLevel > 0) {
    showLevelupTips(gains.oldLevel, gains.newLevel);
    SdkUtil::getInstance()->submitSdkExtendDataLvUp();
    risenTo_ = gains.newLevel;
  }
  drops_ = panel_->add(make<Node>());
  if (home >= away) {
    takeDrops(type, gains);
    addDrops(gains);
  }
  if (home >= away && gains.boss != 0 && !gains.cards.empty()) {
    scheduleOnce(&NewMatchResultScene::showCards, 2);
    return true;
  }
  addButtons(home >= away);
  scheduleOnce(&NewMatchResultScene::showNewLevel, 0);
  if (home >= away) scheduleOnce(&NewMatchResultScene::goOnWithLesson, 0);
  return true;
}

void NewMatchResultScene::showNewLevel() {
  if (risenTo_ > 0) NewbieHelperLevel::show(risenTo_, sweep_ > 0);
}

void NewMatchResultScene::goOnWithLesson() {
  checkStepGuideCareerMatch({520, height() / 2 - panel_->height() / 2 + 80});  // the end button
}

void NewMatchResultScene::onCardsShown() {
  addButtons(true);
  showNewLevel();
}

void NewMatchResultScene::addLine(const std::string& text, float below) {
  auto* strip = panel_->add(make<Sprite>("df_img12.png"), 320, panel_->height() - below);
  strip->add(make<Label>(text, 28.0f), strip->size().middle())->setAnchor(0.5f, 0.5f);
}

void NewMatchResultScene::showCards() {
  drops_->setVisible(false);
  auto* cards = panel_->add(make<RewardCards>(model().gains.cards, kPriority - 1), 0, 253);
  cards->onShown({this, &NewMatchResultScene::onCardsShown});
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

// Behind the number: a privilege has made it larger, an event has doubled it.
void NewMatchResultScene::addMarks(float x, int value, bool isDouble) {
  const float y = panel_->height() - 268;
  x += 71 + 17.5f * static_cast<float>(std::to_string(value).size());
  const int privilege = UserData::getInstance()->teamInfo.getPrivilege();
  if ((privilege == 2 || privilege == 4) && model().home.score > model().away.score) {
    panel_->add(make<Sprite>("jiantou.png"), x, y)->setAnchor(0, 0.5f);
    x += 30;
  }
  if (isDouble) panel_->add(make<Sprite>("fanbei.png"), x, y)->setAnchor(0, 0.5f);
}

void NewMatchResultScene::addExperience(const MatchGains& gains) {
  const bool isCareer = MatchCommon::getInstance()->matchType() == 3;
  addCount("hdjy001.png", 125, gains.experience);
  addMarks(125, gains.experience, isCareer && (gains.activityNum & 1));
  addCount("hdjb001.png", 385, gains.coin);
  addMarks(385, gains.coin, isCareer && (gains.activityNum & 2));
  const std::string hint = StringHelp::get("matchresult.xml", "guizu2");
  panel_->add(make<Label>(hint, 20.0f, colors::orange), 320, panel_->height() - 352)->setAnchor(0.5f, 0.5f);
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
  const bool isFew = gains.drops.size() <= 4;
  int count = 0;
  for (const Ref<GoodsExVo>& goods : gains.drops) {
    const auto icon = PropertyUtil::getInstance()->CreateProperty2(*goods, true, false);
    if (!icon) continue;
    const Vec place = isFew ? Vec{162 + 112 * static_cast<float>(count), 265}
                            : Vec{140 + 90 * static_cast<float>(count % 5), 300 - 90 * static_cast<float>(count / 5)};
    if (icon->width() > 0) icon->setScale(80 / icon->width());
    drops_->add(icon, place);
    ++count;
  }
}

void NewMatchResultScene::addButton(const char* picture, float x, void (NewMatchResultScene::*handler)()) {
  const std::string name = picture;
  panel_->add(GmControl::createButton(name + "_1t.png", name + "_2t.png", "", {this, handler}, kPriority - 1), x, 80)
      ->setName("result " + name);
}

void NewMatchResultScene::addButtons(bool won) {
  if (!won && std::ranges::find(kWithoutAdvice, MatchCommon::getInstance()->matchType()) == std::end(kWithoutAdvice)) {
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
  if (sweep_ == 0) MatchCommon::getInstance()->leave();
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
  const int type = MatchCommon::getInstance()->matchType();
  for (int screens = type == 21 ? 2 : type == 22 ? 3 : 0; screens > 0; --screens)
    LayerController::getInstance()->popSubLayer();
  leave();
}

void NewMatchResultScene::againCallback() {
  notifications::post("zaicisaodang");
  remove();
}
