/*
 * Lays out a club's name and its pictures in one row. updateInfo() computes the positions and the
 * node's size afresh from the stored state, so a change of text, rank, guild or titles ends with a
 * call of it. PrivilegeLabel keeps its pictures and hides unused marks, while NewPrivilegeLabel
 * builds its title pictures anew each time.
 */
#include "Scenes/Common/Labels/ClubLabels.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"

#include <algorithm>

namespace {

constexpr float kGap = 2;

}  // namespace

PrivilegeLabel::PrivilegeLabel(const std::string& text, float fontSize, int level, bool leftAligned, int rank,
                               bool guild)
    : name_(add(make<Label>(text, fontSize))),
      privilege_(add(make<Sprite>(formatted("tequan%d.png", level)))),
      rankMark_(add(make<Sprite>(formatted("lrank%d.png", rank)))),
      guildMark_(add(make<Sprite>("hzh.png"))),
      leftAligned_(leftAligned),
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
  privilege_->load(formatted("tequan%d.png", level));
  level_ = level;
}

void PrivilegeLabel::setRank(int rank) {
  rankMark_->load(formatted("lrank%d.png", rank));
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
  // With the right end fixed, parts are placed leftwards, so the reversed order still reads name,
  // privilege, rank, guild from left to right.
  if (!leftAligned_) std::reverse(row.begin(), row.end());
  float x = 0;
  for (Node* part : row) {
    part->setAnchor(leftAligned_ ? 0.0f : 1.0f, 0.5f);
    part->setPosition(x, 0);
    x += (part->width() + kGap) * (leftAligned_ ? 1.0f : -1.0f);
  }
  float width = name_->width() + kGap + (level_ != 0 ? privilege_->width() : 0);
  // Only the size of the row matters here, since its order may be reversed: with a guild but no
  // rank it has three parts, and index 2 stands for the guild mark.
  for (size_t i = 2; i < row.size(); ++i) width += (i == 2 && rank_ > 0 ? rankMark_ : guildMark_)->width() + kGap;
  setSize(width, std::max(name_->fontSize(), privilege_->height()));
}

NewPrivilegeLabel::NewPrivilegeLabel(const std::string& text, float fontSize)
    : name_(add(make<Label>(text, fontSize))), text_(text), row_(add(make<Node>())) {
  for (Node* part : std::initializer_list<Node*>{name_, row_}) part->setAnchor(0, 0.5f);
  updateInfo();
}

void NewPrivilegeLabel::setText(const std::string& text) {
  name_->setText(text);
  text_ = text;
  updateInfo();
}

void NewPrivilegeLabel::setRoom(float width) {
  room_ = width;
  updateInfo();
}

void NewPrivilegeLabel::addTitle(int type, int minType) {
  pictures_.push_back(formatted("honr_img_%d_%d.png", type, minType));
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
  // The name gets the room that the titles leave: with a room of 200 and two titles of 50, scaled
  // to 30 each, that is 140. It has to be fitted before its width is used below.
  if (room_ > 0) putName(*name_, text_, room_ - row.width);
  row.height = std::max(row.height, name_->height());
  row_->setSize(row);
  setSize(row.width + name_->width(), row.height);
  name_->setPosition(0, row.height / 2);
  row_->setPosition(name_->width(), row.height / 2);
}
