/*
 * Shows the outcome of a sweep around the middle of the screen, with at() counting from there. The
 * armature result_ plays the animation for a win, draw or loss and carries the stars, so it is
 * made before addStars() runs. The buttons are added straight away, but stay disabled while cards
 * are still to come. In that case showCards() runs after two seconds, and onCardsShown() enables
 * them and calls finish(); otherwise init() finishes directly.
 */
#include "Scenes/Show/NewMatchSaodangResultScene.h"

#include "Base/StringHelp.h"
#include "Scenes/Show/MatchCommon.h"
#include "engine/draw/armature.h"

namespace {

// The name is used for both folder and file, so "jiesuan" loads "jiesuan/jiesuan.ExportJson".
Ref<Armature> fresh(const std::string& name) {
  const std::string file = name + "/" + name + ".ExportJson";
  Armature::removeFile(file);  // a newer one may have come
  Armature::addFile(file);
  return make<Armature>(name);
}

}  // namespace

bool NewMatchSaodangResultScene::init() {
  if (!begin()) return true;
  add(make<ColorLayer>());
  light_ = add(fresh("jiesuanlight"), at(0, 264));
  result_ = add(fresh("jiesuan"), at(0, 264));
  result_->play(lead() > 0 ? "jiesuanwin" : lead() == 0 ? "jiesuanpin" : "jiesuanfail");
  // The light is added whatever the result, but it plays only for a win.
  if (lead() > 0) light_->play("jiesuanlight");
  addStars();
  addScore();
  if (isOneOf({1, 3, 4})) addExperience();
  if (type() == 2) addPoints();
  takeGains();
  addDrops();
  addButtons();
  if (hasCards())
    scheduleOnce(&NewMatchSaodangResultScene::showCards, 2);
  else
    finish();
  return true;
}

// The armature's bones star1 to star3 get new pictures. With two stars earned, the first two are
// lit and the third is not; a bone that the armature lacks is skipped.
void NewMatchSaodangResultScene::addStars() {
  for (int i = 1; i <= 3; ++i)
    if (Bone* star = result_->bone(format("star%d", i)))
      star->setDisplay(make<Sprite>(i <= gains().stars ? "me_star1.png" : "me_star2.png"));
}

void NewMatchSaodangResultScene::addScore() {
  addText(*this, model().home.name, 24, at(-107, 134), {1, 0.5f});
  addText(*this, model().away.name, 24, at(107, 134), {0, 0.5f});
  const int scores[] = {model().home.score, model().away.score};
  for (int i = 0; i < 2; ++i) {
    auto* digits = add(make<AtlasLabel>(std::to_string(scores[i]), "score002.png", 22.0f, 39.0f, '/'),
                       at(i == 0 ? -62.0f : 62.0f, 134));
    digits->setAnchor(0.5f, 0.5f);
  }
  add(make<Sprite>("me_vs.png"), at(0, 134));
}

void NewMatchSaodangResultScene::addExperience() {
  const struct {
    const char* key;
    float y;
    int value, bit;
  } counts[] = {{"gainexp", -14, gains().experience, 1}, {"gaincoin", -63, gains().coin, 2}};
  for (const auto& count : counts) {
    addText(*this, StringHelp::get("matchresult.xml", count.key), 24, at(-60, count.y), {1, 0.5f});
    const Label* value = addText(*this, std::to_string(count.value), 24, at(-48, count.y), {0, 0.5f}, colors::yellow);
    // The value starts at -48 and its label already holds the final text, so its measured width
    // can be used. The marks follow 5 after its end: a width of 60 puts them at 17.
    addMarks(*this, at(value->width() - 43, count.y), count.bit, "me_buf_up.png", "me_buf_double.png");
  }
  addText(*this, StringHelp::get("matchresult.xml", "guizu2"), 20, at(0, -105), {0.5f, 0.5f}, colors::orange);
  if (gains().newLevel <= 0) return;
  add(make<Sprite>("lv002.png"), at(-250, 44));
  auto* level = add(make<AtlasLabel>(std::to_string(gains().newLevel), "num001.png", 17.0f, 22.0f), at(-236, 44));
  level->setAnchor(0, 0.5f);
  addLevelBar(*this, "me_exp_progress_img.png", "me_exp_progress_bkg.png", at(39, 44));
}

void NewMatchSaodangResultScene::addPoints() {
  const Label* points =
      addText(*this, format(StringHelp::get("matchresult.xml", "gainjifen"), gains().points), 20, at(-20, 40));
  // The second text starts half the first one's width to the right of -20, so it moves along with
  // the length of the points: a width of 100 starts it at 30.
  addText(*this, activityText(), 20, at(-20 + points->width() / 2, 40), {0, 0.5f});
}

// A row around the middle.
void NewMatchSaodangResultScene::addDrops() {
  // A match that wasn't won shows no goods, except for types 2 and 17.
  if (!hasWon() && !isOneOf({2, 17})) return;
  const std::vector<Ref<Node>> icons = dropIcons(gains().drops);
  // The icons are 120 apart, so the first is 60 to the left for each further icon: three stand at
  // -120, 0 and 120.
  float x = -60 * (static_cast<float>(icons.size()) - 1);
  for (const Ref<Node>& icon : icons) {
    icon->setScale(0.8f);
    add(icon, at(x, -203));
    x += 120;
  }
}

void NewMatchSaodangResultScene::addButtons() {
  // The x given here counts from a left edge 320 before the middle, so 320 is the middle and 520
  // is 200 to its right.
  const auto addButton = [this](const char* key, float x, void (NewMatchSaodangResultScene::*handler)()) {
    auto* button = add(GmControl::createTextButton(key, {this, handler}), at(x - 320, -332));
    button->setTouchPriority(kPriority - 1);
    button->setEnabled(!hasCards());
    buttons_.push_back(button);
  };
  if (!hasWon()) addAdvice(*this, at(0, -220));
  const bool again = saoDang_ == 1 && hasWon();
  if (again) addButton("zcsd", 204, &NewMatchSaodangResultScene::saodangCallback);
  // Beside the repeat button at 204 this one takes 436, an equal distance from the middle. Alone
  // it goes to the middle for a won sweep of kind 3, and to 520 otherwise.
  addButton("jieshu", again ? 436 : saoDang_ == 3 && hasWon() ? 320 : 520, &NewMatchSaodangResultScene::fanhuiCallback);
}

void NewMatchSaodangResultScene::showCards() {
  auto* panel = add(make<Sprite>("me_bkg1.png"), at(0, -24));
  addCards(*panel, {0, panel->height() / 2}, {this, &NewMatchSaodangResultScene::onCardsShown});
}

void NewMatchSaodangResultScene::onCardsShown() {
  for (ControlButton* button : buttons_) button->setEnabled(true);
  finish();
}
