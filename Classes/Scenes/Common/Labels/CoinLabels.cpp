#include "Scenes/Common/Labels/CoinLabels.h"

#include <algorithm>

namespace {

struct Icon {
  int type;
  const char* picture;
  float scale = 0.8f;
};
constexpr Icon kIcons[] = {{0, "coin.png"},
                           {1, "diamond.png"},
                           {2, "baoshi.png"},
                           {3, "qianli.png"},
                           {4, "jifen.png"},
                           {5, "shengwang.png"},
                           {6, "jinhuashi.png"},
                           {7, "yinji.png"},
                           {8, "715.png", 0.3f},
                           {9, "juxinzz.png"},
                           {10, "treatmentpkg1.png"},
                           {11, "treatmentpkg2.png"},
                           {12, "jinggli.png"},
                           {13, "rl_jiban.png"},
                           {14, "eq_remo_gzcl.png"},
                           {15, "eq_remo_jgtz.png"},
                           {16, "eq_remo_fstz.png"},
                           {17, "eq_remo_smtz.png"},
                           {18, "eq_roll_ghj.png"},
                           {19, "peak.png"},
                           {20, "cseu_store760.png"},
                           {21, "rio_img2.png", 0.4f},
                           {22, "ns_prop.png"},
                           {23, "vitality.png", 0.4f},
                           {24, "risegem.png"},
                           {25, "flip_icon14.png", 0.5f},
                           {26, "flip_icon15.png", 0.5f},
                           {27, "flip_icon13.png", 0.35f},
                           {28, "stars_ticket1.png", 0.5f},
                           {29, "stars_zncoin.png"},
                           {30, "cs_icon.png"},
                           {31, "bkjf_icon.png"},
                           {32, "zdgx_icon.png"},
                           {33, "ad_fensi_icon.png"},
                           {34, "cc_ticket_icon.png"},
                           {35, "cc_soul_icon.png"},
                           {36, "national_charge.png"},
                           {37, "national_consume.png"},
                           {38, "znhz.png"},
                           {39, "binguo_icon.png"},
                           {40, "jy_juan.png"},
                           {41, "luckyTree_chuanqi.png", 0.6f},
                           {42, "1119.png", 0.3f},
                           {43, "1125.png", 0.3f},
                           {44, "1124.png", 0.3f},
                           {45, "1135.png", 0.3f},
                           {46, "1142.png", 0.3f},
                           {47, "1133.png", 0.3f},
                           {48, "781.png", 0.3f},
                           {49, "778.png", 0.3f},
                           {50, "1168.png", 0.3f},
                           {51, "1555.png", 0.3f},
                           {52, "1556.png", 0.3f},
                           {53, "1558.png", 0.3f},
                           {54, "1559.png", 0.3f},
                           {55, "1560.png", 0.3f},
                           {56, "1561.png", 0.3f},
                           {57, "1562.png", 0.3f},
                           {58, "1563.png", 0.3f},
                           {59, "1688.png", 0.3f},
                           {1000, "ico_recruit0.png", 0.3f},
                           {1001, "ico_recruit1.png", 0.3f},
                           {1002, "ico_recruit2.png", 0.3f},
                           {1684, "1684.png", 0.3f},
                           {1685, "1685.png", 0.3f}};

Icon iconOf(int type) {
  const auto* found = std::find_if(std::begin(kIcons), std::end(kIcons), [&](const Icon& i) { return i.type == type; });
  return found == std::end(kIcons) ? Icon{type, ""} : *found;
}

std::string stripIcon(int type) {
  return type == 8 ? "coachTicket.png" : type >= 0 && type < 8 ? kIcons[type].picture : "";
}

}  // namespace

CoinLabel::CoinLabel(Ref<Node> label, const std::string& picture, float scale, float gap, bool leftAligned, float least)
    : label_(add(label)), icon_(add(make<Sprite>(picture))), gap_(gap), least_(least), left_(leftAligned) {
  for (Node* part : std::initializer_list<Node*>{label_, icon_}) part->setAnchor(left_ ? 0 : 1, 0.5f);
  icon_->setScale(scale);
  layOut();
}

void CoinLabel::setText(const std::string& text) {
  dynamic_cast<TextTarget&>(*label_).setText(text);
  layOut();
}
const std::string& CoinLabel::text() const { return dynamic_cast<TextTarget&>(*label_).text(); }

void CoinLabel::layOut() {
  const float icon = icon_->width() * icon_->scaleX();
  if (left_)
    icon_->setX(label_->width() + gap_);
  else
    label_->setX(-(icon + gap_));
  setSize(label_->width() + icon + gap_, std::max(least_, icon_->height()));
}

LabelCoin::LabelCoin(const std::string& text, float fontSize, int type, bool leftAligned)
    : CoinLabel(make<Label>(text, fontSize, Color{21, 181, 36}), iconOf(type).picture, iconOf(type).scale, 5,
                leftAligned, fontSize) {}

LabelAtlasCoin::LabelAtlasCoin(const std::string& text, int type, bool leftAligned)
    : CoinLabel(make<AtlasLabel>(text, "num005.png", 15.0f, 21.0f), stripIcon(type), 0.8f, 2, leftAligned, 21) {}

void LabelAtlasCoin::setType(int type) {
  if (type >= 0 && type <= 8) icon()->load(stripIcon(type));
}

CommonZonghe::CommonZonghe() {
  auto* board = add(make<Sprite>("zonghebkg0.png"));
  setSize(board->size());
  constexpr float places[] = {55, 135, 216};
  for (int i = 0; i < 3; ++i) {
    labels_[i] = board->add(make<Label>("0", 18.0f), places[i], board->height() / 2);
    labels_[i]->setAnchor(0.5f, 0.5f);
  }
}

void CommonZonghe::updateZonghe(int front, int middle, int back) {
  const int values[] = {front, middle, back};
  for (int i = 0; i < 3; ++i) labels_[i]->setText(std::to_string(values[i]));
}
