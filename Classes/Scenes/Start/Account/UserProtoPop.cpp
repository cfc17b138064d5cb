#include "Scenes/Start/Account/UserProtoPop.h"

#include "Base/Texts.h"
#include "Data/Club/ProtoData.h"

bool UserProtoPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* root = addLayout("userProtoPop.json");
  root->get<ImageView>("board")->load("user_proto_pop.png");
  root->get<ImageView>("title")->load(kind_ == 0 ? "user_proto_zi3.png" : formatted("user_title%d.png", kind_));
  auto* close = root->get<Button>("btn");
  close->load("close01_1t.png", "close01_2t.png");
  close->onTap(this, &Pop::close);
  list_ = root->get<ListView>("listview");
  if (kind_ == 0) ProtoData::getInstance()->getProtoInfo(protoTexts_);
  if (kind_ == 1) addTexts(texts::user_pro);
  if (kind_ == 2) addTexts(texts::pri_pro);
  return true;
}

void UserProtoPop::onEnter() {
  Pop::onEnter();
  if (kind_ != 0) return;
  addNext();
  scheduleUntilExit(0.5f, &UserProtoPop::addNext);
}

void UserProtoPop::addNext() {
  const auto* text = protoTexts_.at(nextTextId_);
  if (!text) return unschedule(&UserProtoPop::addNext);
  addText(text->value);
  ++nextTextId_;
}

void UserProtoPop::addTexts(TextTable table) {
  for (int i = 1; i <= 10; ++i) addText(table(formatted("pro_info%d", i)));
}

void UserProtoPop::addText(const std::string& text) {
  constexpr float kWidth = 460;
  auto line = make<TextView>(text, 20);
  line->setArea({kWidth, 0});
  line->setAnchor(0, 0);
  auto row = make<Panel>(kWidth, line->height());
  row->add(line);
  list_->append(row);
}
