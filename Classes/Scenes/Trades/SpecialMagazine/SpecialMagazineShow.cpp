// The published magazine: its three clubs, and what they have written beside their covers.
#include "Base/Texts.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Trades/SpecialMagazine/SpecialMagazineEditPop.h"
#include "Scenes/Trades/SpecialMagazine/SpecialMagazineLayer.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

// The layout for one of the covers. The entry at index 0 belongs to place 1, and so on.
struct CoverPlace {
  Size box;  // size of the text
  Vec place;
  // card is the height to which the cover picture is scaled, whatever the size of its image.
  float fontSize, card;
};
constexpr CoverPlace kCoverPlaces[] = {
    {{288, 216}, {-12, 10}, 18, 280}, {{368, 145}, {-280, -228}, 16, 200}, {{336, 80}, {-140, -383}, 16, 120}};
// kTextTag plus the place gives the tags 101 to 103, by which setInputFieldText() finds the text
// that it replaces.
constexpr int kCovers = std::size(kCoverPlaces), kTextTag = 100;

}  // namespace

void SpecialMagazineLayer::initShowPanel() {
  if (!show_) {
    show_ = addLayout("SMShowLayer.json", {width() / 2, top() + 2}, {0.5f, 1});
    showCountdown_ = addTimer(*show_->get("img_bg"));
    fitAboveBar(*show_, 390);
  }
  // Reset on each refresh, since showPlace() sets it only when it meets the user's own club.
  myRank_ = 0;
  std::vector<const SMRankVo*> clubs;
  for (auto [key, club] : infoVo_->rankDic) clubs.push_back(&club);
  // Pads with null or cuts off, so that there is one entry for each cover. With two clubs, the
  // third place gets null and showPlace() shows it as empty.
  clubs.resize(kCovers);
  for (int place = 1; place <= kCovers; ++place) showPlace(place, clubs[static_cast<size_t>(place) - 1]);
}

void SpecialMagazineLayer::showPlace(int place, const SMRankVo* club) {
  constexpr int kNobody = -1, kFirstPopularity = 10;
  int image = kNobody;
  std::string text = texts::activity("sm_no_player"), name;
  if (club) {
    text = club->getDesc();
    name = Util::getStrBySid(club->getTeamName(), club->getChannel(), club->getSid());
    // With academy status 1 the club brings its own picture. Otherwise the picture comes from the
    // player data, and the player's description stands in for a text that the club has left empty.
    if (club->getPlayerId() > 0 && club->getAcademyStatus() == 1) {
      image = club->getIcon();
    } else if (club->getPlayerId() > 0) {
      PlayerInstanceVo player;
      PlayerData::getInstance()->getPlayerInfoById(club->getPlayerId(), player);
      if (player.getPlayerId() > 0) image = player.getImage();
      if (text.empty()) text = player.getDesc();
    }
    if (infoVo_->getEditStatus() > 0 && club->getUid() == user().getUid()) myRank_ = place;
  }
  setInputFieldText(place, text);
  show_->get<TextView>(formatted("lab_score%d", place))
      ->setText(texts::activity("sm_zmd", club ? club->getPropfile() : kFirstPopularity));
  putName(*show_->get<TextView>(formatted("lab_name%d", place)), name);
  auto* card = show_->get<ImageView>(formatted("player%d", place));
  card->load(AuditUtil::getInstance()->getBigCard(image));
  // An image without height would cause a division by zero. A picture 560 high in place 1 gets the
  // scale 280 / 560 = 0.5.
  if (card->height() > 0) card->setScale(kCoverPlaces[place - 1].card / card->height());
}

void SpecialMagazineLayer::setInputFieldText(int place, const std::string& text) {
  // Place 0 is what myRank_ holds while the user has no cover of his own.
  if (!show_ || place < 1 || place > kCovers) return;
  const CoverPlace& cover = kCoverPlaces[place - 1];
  Widget& ground = *show_->get("img_bg");
  ground.removeByTag(kTextTag + place);
  auto* box = ground.add(make<ScrollView>(), cover.place, 0, kTextTag + place);
  box->setName(formatted("text %d", place));
  box->setSize(cover.box);
  auto* label = box->add(make<TextView>(text, cover.fontSize));
  // The height of 0 leaves only the width fixed, so the text wraps and its real height can be read
  // for the inner size below.
  label->setArea({cover.box.width, 0});
  label->setAnchor(0, 1);
  box->setInnerSize({cover.box.width, label->height() + 5});
  label->setPosition(0, box->innerSize().height - 5);
}

// ---- writing

void SpecialMagazineLayer::editBtnCallback() {
  if (infoVo_->getEditStatus() == SpecialMaganizeVo::HasWritten)
    CommonTip::show(texts::activity("sm_tip1"));
  else if (infoVo_->getEditStatus() == SpecialMaganizeVo::MayWrite)
    editPop_ = SpecialMagazineEditPop::show({this, &SpecialMagazineLayer::eidtDescCb});
}

void SpecialMagazineLayer::eidtDescCb(const std::string& text) {
  // An empty text closes the editor without a request.
  if (text.empty()) return closeEditPop();
  // editText_ changes only if ask() returns true, so onEditCb() shows the text that was sent.
  if (pendingModel_.ask(this, &SpecialMagazineLayer::onEditCb, &SpecialMagazineModle::editDesc, activityId(), myRank_,
                        text))
    editText_ = text;
}

void SpecialMagazineLayer::onEditCb(SpecialMagazineModle&) {
  // Noted here without a new request for the magazine, so the next tap on the edit button gives
  // the tip instead of the editor.
  infoVo_->setEditStatus(SpecialMaganizeVo::HasWritten);
  setInputFieldText(myRank_, editText_);
  closeEditPop();
}

void SpecialMagazineLayer::closeEditPop() {
  if (SpecialMagazineEditPop* pop = editPop_.get()) pop->remove();
  editPop_ = {};
}
