#include "Scenes/Grounds/Business/BusinessPetLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/Business/BusinessPetInfoLayer.h"
#include "Scenes/Grounds/Business/MascotPicture.h"
#include "Util/Team/UserData.h"

namespace {

// Asks the player whether to take back all points.
class BusinessPetResetPop : public Pop {
 public:
  explicit BusinessPetResetPop(const Call<>& reset) : reset_(reset) {}
  bool init() override {
    constexpr int kPrice = 50;
    if (!setUp({})) return false;
    addText(texts::popup("petreset", kPrice), 22, board()->width() / 2, board()->height() - 110)->setAnchor(0.5f, 1);
    addOkAndCancel({this, &BusinessPetResetPop::okBtnCallback}, {this, &Pop::close});
    return true;
  }

 private:
  void okBtnCallback() {
    reset_();
    close();
  }
  const Call<> reset_;
};

}  // namespace

bool BusinessPetLayer::init() {
  auto* ground = add(make<Sprite>("bp_bkg4.jpg"), Vec{width() / 2, height()}, -1);
  ground->setAnchor(0.5f, 1);
  addBackBar(*this, 1);
  auto* board =
      add(make<Sprite>("bp_bkg3a.png"), Vec{width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() - 220}, -1);
  picture_ = board->add(make<ImageView>(), 261, 198);
  addUpgrade(*board->add(make<Sprite>("bp_panel1.png"), 458, 137));
  addAttributes(*board->add(make<Sprite>("bp_panel2.png"), 271, -217));
  add(GmControl::createTextButton("morepet", {this, &BusinessPetLayer::morePetBtnCallbeck}), Vec{320, barButtonY()}, 3);
  add(GmControl::createImageButton("btn_text_sm.png", {this, &BusinessPetLayer::guizeBtnCallback}),
      Vec{560, barButtonY()}, 3);
  return true;
}

Label* BusinessPetLayer::addText(Node& on, float fontSize, Vec place, const char* name) {
  Label* label = addFromLeft(on, make<Label>("0", fontSize), place);
  label->setName(name);
  return label;
}

void BusinessPetLayer::addUpgrade(Node& panel) {
  const float top = panel.height();
  level_ = addText(panel, 18, {120, top - 43}, "level");
  level_->setText("Lv0");
  needed_ = addText(panel, 18, {154, top - 66}, "needed");
  held_ = addText(panel, 20, {120, top - 90}, "held");
  given_ = addText(panel, 18, {172, top - 114}, "given");
  panel
      .add(GmControl::createButton("bp_up_1t.png", "bp_up_2t.png", {this, &BusinessPetLayer::requestUpgreade}), 117.5f,
           top - 162)
      ->setName("raise");
}

void BusinessPetLayer::addAttributes(Node& panel) {
  const auto addButton = [&](const char* picture, float y, Tap tap) {
    return addFromLeft(panel, GmControl::createButton(formatted(picture, 1), formatted(picture, 2), tap), {440, y});
  };
  left_ = addText(panel, 22, {90, 390}, "points");
  addButton("bp_reset_%dt.png", 390, {this, &BusinessPetLayer::resetBtnCallback})->setName("reset");
  for (int type = 1; type <= kAttributes; ++type) {
    const float y = 342 - 48 * static_cast<float>(type - 1);
    rows_[type - 1] = addText(panel, 22, {90, y}, "attribute");
    rows_[type - 1]->setText("");
    auto* more = addButton("bp_add_%dt.png", y, {this, &BusinessPetLayer::addBtnCallback});
    more->setTag(type);
    more->setName(formatted("add %d", type));
  }
}

void BusinessPetLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &BusinessPetLayer::infoCb, &Model::petInfo);
}

void BusinessPetLayer::morePetBtnCallbeck() {
  LayerController::getInstance()->pushSubLayer(make<BusinessPetInfoLayer>());
}

void BusinessPetLayer::guizeBtnCallback() { CommonRulePop::show(1); }

// ---- the requests

void BusinessPetLayer::infoCb(Model& model) {
  picture_->load(mascotPicture("bp_pet%d.png", model.getMasCotType()));
  showLevel(model);
  updateAttributePanel(model);
}

void BusinessPetLayer::requestUpgreade() { request_.ask(this, &BusinessPetLayer::upgreadeCb, &Model::petUpgreade); }
void BusinessPetLayer::upgreadeCb(Model& model) { showLevel(model); }

void BusinessPetLayer::addBtnCallback(Control* button) {
  request_.ask(this, &BusinessPetLayer::distributeCb, &Model::petDistribute, button->tag());
}

void BusinessPetLayer::distributeCb(Model& model) {
  showPoints(model);
  const BusinessPetVo* grown = model.attDic.first();
  BusinessPetVo* attribute = attributes_.at(grown->getType());
  if (!attribute) return;
  attribute->setAtt(grown->getAtt());
  attribute->setLastAtt(grown->getLastAtt());
  attribute->setAttStatus(grown->getAttStatus());
  showAttribute(*attribute);
}

void BusinessPetLayer::resetBtnCallback() {
  Pop::show<BusinessPetResetPop>(Call<>(this, &BusinessPetLayer::requestReset));
}

void BusinessPetLayer::requestReset() { request_.ask(this, &BusinessPetLayer::resetCb, &Model::petReset); }

void BusinessPetLayer::resetCb(Model& model) {
  showPoints(model);
  updateAttributePanel(model);
}

// ---- showing the mascot

void BusinessPetLayer::showLevel(const Model& model) {
  level_->setText(formatted("Lv%d", model.getLevel()));
  needed_->setColor(model.getNeedProp() > model.getNewProp() ? colors::red : colors::white);
  needed_->setText(model.getNeedProp());
  held_->setText(model.getNewProp());
  given_->setText(model.getLastAddAtt());
  showPoints(model);
}

void BusinessPetLayer::showPoints(const Model& model) {
  left_->setText(texts::match("shuxingdian", model.getRemainAtt()));
}

void BusinessPetLayer::updateAttributePanel(const Model& model) {
  attributes_ = model.attDic;
  for (auto [type, attribute] : attributes_) showAttribute(attribute);
}

void BusinessPetLayer::showAttribute(const BusinessPetVo& attribute) {
  const int type = attribute.getType(), value = attribute.getAtt();
  if (type < 1 || type > kAttributes) return;
  const bool isFull = attribute.getAttStatus() == 1;
  rows_[type - 1]->setText(isFull ? texts::match("max", attribute.getName(), value)
                                  : texts::match("next", attribute.getName(), value, attribute.getLastAtt() - value));
}
