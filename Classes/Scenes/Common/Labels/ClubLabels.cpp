#include "Scenes/Common/Labels/ClubLabels.h"

#include "Base/Texts.h"

#include <algorithm>

namespace {

constexpr float kGap = 2;

std::string number(double value) { return format("%f", value); }

}  // namespace

PrivilegeLabel::PrivilegeLabel(const std::string& text, float fontSize, int level, bool leftAligned, int rank,
                               bool guild)
    : name_(add(make<Label>(text, fontSize))),
      privilege_(add(make<Sprite>(format("tequan%d.png", level)))),
      rankMark_(add(make<Sprite>(format("lrank%d.png", rank)))),
      guildMark_(add(make<Sprite>("hzh.png"))),
      left_(leftAligned),
      guild_(guild),
      level_(level),
      rank_(rank) {
  updateInfo();
}

void PrivilegeLabel::setText(const std::string& text) {
  name_->setText(text);
  updateInfo();
}

void PrivilegeLabel::setLevel(int level) {
  privilege_->load(format("tequan%d.png", level));
  level_ = level;
}

void PrivilegeLabel::setRank(int rank) {
  rankMark_->load(format("lrank%d.png", rank));
  rank_ = rank;
  updateInfo();
}

void PrivilegeLabel::setGuildStatus(bool guild) {
  guild_ = guild;
  updateInfo();
}

void PrivilegeLabel::updateInfo() {
  rankMark_->setVisible(rank_ > 0);
  guildMark_->setVisible(guild_);
  std::vector<Node*> row{name_, privilege_};
  if (rank_ > 0) row.push_back(rankMark_);
  if (guild_) row.push_back(guildMark_);
  if (!left_) std::reverse(row.begin(), row.end());
  float x = 0;
  for (Node* part : row) {
    part->setAnchor(left_ ? 0.0f : 1.0f, 0.5f);
    part->setPosition(x, 0);
    x += (part->width() + kGap) * (left_ ? 1.0f : -1.0f);
  }
  float width = name_->width() + kGap + (level_ != 0 ? privilege_->width() : 0);
  for (size_t i = 2; i < row.size(); ++i) width += (i == 2 && rank_ > 0 ? rankMark_ : guildMark_)->width() + kGap;
  setSize(width, std::max(name_->fontSize(), privilege_->height()));
}

NewPrivilegeLabel::NewPrivilegeLabel(const std::string& text, float fontSize)
    : name_(add(make<Label>(text, fontSize))), row_(add(make<Node>())) {
  for (Node* part : std::initializer_list<Node*>{name_, row_}) part->setAnchor(0, 0.5f);
  updateInfo();
}

void NewPrivilegeLabel::setText(const std::string& text) {
  name_->setText(text);
  updateInfo();
}

void NewPrivilegeLabel::addTitle(int type, int minType) {
  pictures_.push_back(format("honr_img_%d_%d.png", type, minType));
}

void NewPrivilegeLabel::updateInfo() {
  constexpr float kScale = 0.6f;
  row_->removeAll();
  Size row;
  for (const std::string& picture : pictures_) {
    auto title = make<Sprite>(picture);
    const Size size{title->width() * kScale, title->height() * kScale};
    title->setScale(kScale);
    title->setAnchor(0, 0.5f);
    row_->add(title, row.width, size.height / 2);
    row = {row.width + size.width, size.height};
  }
  row.height = std::max(row.height, name_->height());
  row_->setSize(row);
  setSize(row.width + name_->width(), row.height);
  name_->setPosition(0, row.height / 2);
  row_->setPosition(name_->width(), row.height / 2);
}

PropertyNumLabel::PropertyNumLabel(int value, int required, float fontSize, Color enough, Color tooFew)
    : label_(add(make<Label>(format("%d/%d", value, required), fontSize, enough))),
      value_(value),
      required_(required),
      enough_(enough),
      tooFew_(tooFew) {
  label_->setAnchor(0.5f, 0.5f);
  setSize(label_->size());
}

void PropertyNumLabel::updatePropertyNum(int value, int required) {
  value_ = value;
  required_ = required;
  label_->setText(format("%d/%d", value, required));
  paint();
}

void PropertyNumLabel::setColors(Color enough, Color tooFew) {
  enough_ = enough;
  tooFew_ = tooFew;
  paint();
}

PowerProgressBar::PowerProgressBar(const std::string& fill, const std::string& background, int style) : style_(style) {
  auto* back = add(make<Sprite>(background));
  bar_ = add(make<ProgressBar>(make<Sprite>(fill)));
  bar_->setAnchor(0.5f, 0.5f);
  bar_->setPercent(100);
  setSize(back->size());
  if (style < 1 || style > 4) return;
  const Vec places[] = {{0, 12}, {0, 0}, {0, -24}, {back->width() / 2 + 10, 0}};
  const std::string text = style == 4 ? texts::stadium("coachpowerbar1", 0, 0) : "0/0";
  label_ = add(make<Label>(text, style == 3 ? 20.0f : 14.0f), places[style - 1]);
  label_->setAnchor(style == 4 ? 0.0f : 0.5f, 0.5f);
}

bool PowerProgressBar::fill(int value, int maximum) {
  if (maximum < 1) return false;
  if (value >= 0) bar_->setPercent(static_cast<float>(value) * 100 / static_cast<float>(maximum));
  return true;
}

void PowerProgressBar::updateBar(int value, int second, int maximum) {
  if (!fill(value, maximum) || !label_) return;
  label_->setText(style_ == 1   ? format("%d/%d", value, second)
                  : style_ == 2 ? format("%d/%d", value, maximum)
                  : style_ == 3 ? format("%d/%d", second, maximum)
                                : texts::stadium("coachpowerbar1", value, second));
}

void PowerProgressBar::updateBar2(int value, double second, int maximum) {
  if (!fill(value, maximum) || !label_) return;
  label_->setText(style_ == 1   ? std::to_string(value) + "/" + number(second)
                  : style_ == 4 ? texts::stadium("coachpowerbar2", value, second)
                                : format("%d/%d", value, maximum));
}

void PowerProgressBar::setLabelStr(const std::string& text) {
  if (label_) label_->setText(text);
}
