/*
 * Runs one country of the career: init() puts its stages on the map and builds the panel, and each
 * entry asks for the player's results. The answer marks the stages and selects one through
 * choose(), the one place that sets chosen_ and fills the panel from it. Taps on the map come
 * through tapStage(), which also resets the mark of the stage left behind. start() and sweep() act
 * on chosen_ and do nothing if it is not a stage of this country.
 */
#include "Scenes/Matches/Career/CareerCountryLayer.h"

#include "Base/Page.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Control/TapItem.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Career/CareerMatches.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

struct WayBack : Node, WayOut {};

const Door careerCountryDoor{"CareerCountryLayer",
                             [](int countryId) { return Ref<Layer>(make<CareerCountryLayer>(countryId)); }};

}  // namespace

void CareerCountryLayer::open(int countryId) {
  LayerController::getInstance()->pushSubLayer(make<CareerCountryLayer>(countryId));
}

bool CareerCountryLayer::init() {
  map_ = add(make<CountryMap>(countryId_, Call<int>{this, &CareerCountryLayer::tapStage}));
  add(make<WayBack>())
      ->add(GmControl::createButton("back002_1t.png", "back002_2t.png",
                                    {LayerController::getInstance(), &LayerController::popSubLayer}),
            58, LayoutHelp::getInstance()->getMidLayoutTop() - 34)
      ->setName("back");
  PveMatch::getInstance()->getPveMatchByCountry(countryId_, stages_);
  // Without stages there is no panel and its pointers stay null. The results are still requested
  // later; choose() then finds no stage and returns before it uses the panel.
  if (stages_.count() == 0) return true;
  for (auto [id, stage] : stages_) map_->addStage(stage, stage.getPrevId());
  addPanel();
  return true;
}

void CareerCountryLayer::addPanel() {
  constexpr float kPictureWidth = 80;
  Sprite* panel = add(make<Sprite>("bar002.png"));
  const float top = LayoutHelp::getInstance()->getMidLayoutBottom() + CountryMap::kBelow - 15;
  panel->setPosition(width() / 2, top - panel->height() / 2);
  picture_ = panel->add(make<Sprite>("default002.png"), 55, 105);
  // A default picture 160 wide is scaled by 0.5. The lower bound avoids a division by zero.
  picture_->setScale(kPictureWidth / std::max(picture_->width(), 1.0f));
  cost_ = panel->add(make<Label>("", 20.0f, Color{0, 234, 255}), 580, 18);
  cost_->setAnchor(0, 0.5f);
  rewards_ = panel->add(make<Node>(), 60, 33);
  desc_ = panel->add(make<Label>("", 18.0f, Size{525, 0}), 105, panel->height() - 10);
  desc_->setAnchor(0, 1);
  desc_->setName("desc");
  const float buttons = top - panel->height() - 48;
  sweep_ = add(GmControl::createTextButton("saodang", {this, &CareerCountryLayer::sweep}), 299, buttons);
  // Stays off until choose() finds a stage with all its stars.
  sweep_->setEnabled(false);
  add(GmControl::createTextButton("kaishibisai", {this, &CareerCountryLayer::start}), 513, buttons);
}

void CareerCountryLayer::onEnter() {
  Layer::onEnter();
  // Lets a "careercountry" message start the chosen stage just as the button does.
  observe("careercountry", &CareerCountryLayer::start);
  results_.ask(this, &CareerCountryLayer::onUserPveMatchCb, &PveModel::getUserPveMatchInfo, countryId_);
}

bool CareerCountryLayer::backKey() {
  LayerController::getInstance()->popSubLayer();
  return true;
}

// A stage is open as soon as the stage before it has any result.
void CareerCountryLayer::onUserPveMatchCb(PveModel& model) {
  const Dictionary<PveMatchResultVo>& results = model.matchResultDic;
  if (results.count() == 0) return choose(map_->first(), 0);
  // Remembers the selection from before this answer, because the loop below overwrites chosen_.
  const int last = map_->last(), before = chosen_;
  // The last stage passed to choose() stays selected. Take stages 1, 2 and 3, no bosses, visited
  // in that order, with 3 stars on 1 and a result of 0 stars on 2. Stage 1 is shown as playable, 2
  // is chosen because 1 has a result, and then 3 because 2 has one.
  for (auto [id, stage] : stages_) {
    const PveMatchResultVo* result = results.at(id);
    const int stars = result ? result->getStar() : 0;
    if (stars > 0 && !stage.getBoss() && id != last)
      map_->show(stage.getId(), CareerStageItem::Playable, stars);
    else if (stars > 0 || results.has(stage.getPrevId()))
      choose(stage.getId(), std::max(stars, 0));
  }
  // Keeps the player's own choice unless the results lead somewhere new. If they led to 5 last
  // time, the player tapped 2 and they lead to 5 again, 2 is selected again. If they now lead to
  // 6, ledTo_ was still 5 and the selection stays on 6.
  if (std::exchange(ledTo_, chosen_) == chosen_ && before != chosen_) tapStage(before);
}

void CareerCountryLayer::tapStage(int stageId) {
  // Goes before choose(), which changes chosen_. When the tapped stage is already the chosen one,
  // this order also leaves it marked as current.
  map_->show(chosen_, CareerStageItem::Playable);
  choose(stageId, CareerStageItem::kKeepStars);
}

void CareerCountryLayer::choose(int stageId, int stars) {
  chosen_ = stageId;
  const PveMatchVo* stage = stages_.at(stageId);
  if (!stage) return void(CommonTip::show("data error"));
  map_->show(stageId, CareerStageItem::Current, stars);
  // Read after show(), so the map already knows the stars just passed in. With kKeepStars the
  // count comes from what the map held before.
  sweep_->setEnabled(map_->starsOf(stageId) == CareerStageItem::kAllStars);
  if (const std::string own = GmControl::getImageNameOrDefault(formatted("%d.png", stageId), ""); !own.empty())
    picture_->load(own);
  cost_->setText(std::to_string(stage->getTili()));
  desc_->setText(stage->getDesc());
  showRewards(*stage);
}

void CareerCountryLayer::showRewards(const PveMatchVo& stage) {
  constexpr float kIconWidth = 55;
  rewards_->removeAll();
  for (const auto& [type, id, x] : {std::tuple(stage.getPropType1(), stage.getPropId1(), 61.0f),
                                    {stage.getPropType2(), stage.getPropId2(), 141.0f}}) {
    // A type outside this range is no reward to show. Its place stays empty, as the second icon
    // does not move up from 141.
    if (type < goods::kPlayer || type > goods::kItem) continue;
    const Ref<TapItem> icon = goodsIcon(GoodsVo(type, id));
    // The table lacks this piece of equipment.
    if (!icon || (type == goods::kEquipment && icon->name().empty())) continue;
    // Brings icons of different sizes to one width: 110 becomes 55 with a scale of 0.5.
    rewards_->add(icon, x, 0)->setScale(kIconWidth / std::max(icon->width(), 1.0f));
  }
}

void CareerCountryLayer::openNextMatch(int stageId) {
  // Takes the first stage that names stageId as its predecessor. If there is none, the selection
  // does not change.
  for (auto [id, stage] : stages_)
    if (id > 0 && stage.getPrevId() == stageId) return choose(stage.getId(), CareerStageItem::kKeepStars);
}

// The stars are added to the node at the first call, with the tags 1 to 3.
void CareerCountryLayer::drawStarForNum(Node& node, int count) {
  constexpr Vec kPlaces[] = {{5, 55}, {30, 68}, {55, 55}};
  int tag = 0;
  for (const Vec place : kPlaces) {
    auto* star = as<ControlButton>(node.child(++tag));
    if (!star) star = node.add(CareerStageItem::makeStar(0.7f), place, 0, tag);
    // Set for all three stars at each call, so a smaller count also clears earlier ones. A count
    // of 2 highlights tags 1 and 2 and not 3.
    star->setHighlighted(tag <= count);
  }
}

void CareerCountryLayer::start() {
  if (const PveMatchVo* stage = stages_.at(chosen_)) startPveMatch(stage->getName(), chosen_);
}

void CareerCountryLayer::sweep() {
  if (const PveMatchVo* stage = stages_.at(chosen_)) startPveMatchSaodang(this, stage->getName(), chosen_);
}
