// The rankings of the clubs that recharge and that spend the most diamonds.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/Recharge/ActivityChongxiaoModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"

namespace {

// What sets the two rankings apart. The panel reads its title, notes, minimum and recharge button
// from here, so it needs no class for each.
struct DiamondRanking {
  const char* title;
  const char* small;  // "small" is the key of the text above the lower edge, "text" of the text on it
  const char* text;
  int least;  // diamonds that a club needs for any award
  bool recharges;
};
constexpr DiamondRanking kRecharged{"cz_rank_title.png", "rechargeExpendText1", "rechargeExpendText2", 8888, true};
constexpr DiamondRanking kSpent{"xh_rank_title.png", "", "rechargeExpendText9", 28888, false};

// Shows a ranking of clubs with a countdown above and the player's own standing below. Each reply
// sets the phase, the own diamonds and the rows, from which the labels, the list and the timer are
// drawn. When the timer runs out during the ranking, phaseOver asks again, and the reply moves the
// panel on to its next phase.
class ActivityChongxiaoLayer : public ActivityPanel {
 public:
  // The kind is kept as a reference, so it must live longer than the panel. The doors pass
  // constants of this file.
  ActivityChongxiaoLayer(int activityId, const DiamondRanking& kind) : ActivityPanel(activityId), kind_(kind) {}

  bool init() override {
    const float middle = width() / 2;
    setSceneBackground("cx_bkg.jpg");
    add(make<ImageView>(kind_.title), middle, top() - 36);
    add(make<ImageView>("cx_timemask.png"), middle, top() - 85);
    timer_ = add(make<CommonTimer>(), middle, top() - 85);
    timer_->setName("time left");
    timer_->setTimeFontSize(18);
    timer_->setColor(colors::white);
    timer_->thenAsk({this, &ActivityChongxiaoLayer::phaseOver});
    list_ = add(
        make<MixedRowList>(Size{568, areaHeight() - 236}, MixedRowList::Fill(this, &ActivityChongxiaoLayer::showRow)),
        36, bottom() + 132);
    list_->setName("ranks");
    list_->setBounces(false);
    add(make<ImageView>("cx_panel2.png"), middle, bottom() + 91);
    addNote(kind_.text, 16, bottom() + 91);
    // An empty key means that this ranking has no upper note.
    if (*kind_.small) addNote(kind_.small, 14, bottom() + 56);
    addFoot();
    if (kind_.recharges) addRechargeButton();
    return true;
  }

 private:
  // The last rank that is shown as a number.
  static constexpr int kLastPlace = 200;

  void addNote(const char* key, float size, float y) {
    auto* note = add(make<TextView>(texts::activity(key), size), width() / 2, y);
    note->setArea({608, 0});
    note->setAlign(Align::Center);
  }

  void addFoot() {
    constexpr Color kOrange{255, 132, 0};
    const float y = barLineY();
    add(make<ImageView>("cx_bottom.png"), width() / 2, y);
    const Node* rankCaption = addText(*this, texts::activity("rechargeExpendText3"), {20, y}, {.size = 18});
    rank_ = addText(*this, "", behind(*rankCaption), {.size = 18, .color = kOrange});
    rank_->setName("own rank");
    const Node* amountCaption = addText(*this, texts::activity("rechargeExpendText4"), {232, y}, {.size = 18});
    amount_ = add(make<LabelCoin>("0", 18.0f, Currency::Diamond), behind(*amountCaption));
    gapCaption_ = addText(*this, "", {420, y}, {.size = 18});
    gap_ = add(make<LabelCoin>("0", 18.0f, Currency::Diamond), behind(*gapCaption_));
    for (LabelCoin* diamonds : {amount_, gap_}) diamonds->setColor(kOrange);
    amount_->setName("own diamonds");
    gap_->setName("missing diamonds");
  }

  void requestInfo() override {
    model_.send(this, &ActivityChongxiaoLayer::onActivityInfoCb, &ActivityChongxiaoModel::getActivityInfo,
                activityId());
  }

  void onActivityInfoCb(ActivityChongxiaoModel& model) {
    // A failed request leaves the phase, the diamonds and the rows as they were and sets the time
    // left to 0.
    if (CommonTip::showFailure(model)) return showTime(0);
    phase_ = model.getRemainType();
    // showRow compares this amount with the minimum, so it is stored before the rows are set.
    diamonds_ = model.getCostDiamond();
    rows_.clear();
    for (auto [rank, row] : model.rankDic) rows_.push_back(Ref(&row));
    list_->setRows(rows_.size(), 96);
    updateLabelInfo(model);
    showTime(model.getRemainingTime());
  }

  void updateLabelInfo(const ActivityChongxiaoModel& model) {
    const int rank = model.getMyRank();
    // Rank 200 is written as a number. Rank 201 gives rechargeExpendText7, and rank 0 or less
    // gives rechargeExpendText8. The caption of the missing diamonds has just two forms, placed or
    // not.
    const bool placed = rank > 0 && rank <= kLastPlace;
    rank_->setText(placed ? std::to_string(rank)
                          : texts::activity(rank > 0 ? "rechargeExpendText7" : "rechargeExpendText8"));
    // A negative amount is displayed as 0, while diamonds_ keeps the value from the reply.
    amount_->setText(std::to_string(std::max(0, diamonds_)));
    gapCaption_->setText(texts::activity(placed ? "rechargeExpendText5" : "rechargeExpendText6"));
    gap_->setText(std::to_string(model.getDifferDiamond()));
    // The caption's width depends on its text, so the amount is moved behind it after the text is
    // set.
    putBehind(*gap_, *gapCaption_);
  }

  void phaseOver() {
    // Only the end of the ranking phase leads to a new request. In the other phases the timer
    // stays at its end text.
    if (phase_ == ActivityChongxiaoModel::Ranking) requestInfo();
  }

  // Shows the phase, and its time left in days, hours, minutes and seconds.
  void showTime(long long seconds) {
    std::string words = phase_ == ActivityChongxiaoModel::Ranking   ? texts::activity("downCount1")
                        : phase_ == ActivityChongxiaoModel::Closing ? texts::activity("downCount2")
                                                                    : "";
    // Adds a %d and a unit for each of the four parts. Their order has to match the order of the
    // numbers: days, hours, minutes, seconds.
    for (const char* unit : {"tian", "shi", "fen", "miao"}) words += "%d" + texts::activity(unit);
    timer_->setCustomFormat(words, CommonTimer::Days);
    // The end text uses the same format, so it needs one zero for each of the four %d.
    timer_->setEndText(formatted(words, 0, 0, 0, 0));
    timer_->setLeftTime(seconds);
  }

  void showRow(Widget& line, size_t index) {
    const ActivityChongxiaoVo& club = *rows_[index];
    line.add(make<ImageView>("cx_panel.png"), 284, 48);
    // A negative rank leaves the line with its background alone.
    if (club.getRank() < 0) return;
    const Node* rank = addRank(line, club.getRank());
    const bool eligible = diamonds_ >= kind_.least;
    // The warning appears in the player's own row alone, and only below the minimum: with 8888
    // needed, 8887 diamonds show it and 8888 do not.
    if (club.getUid() == user().getUid() && !eligible)
      addText<TextView>(line, texts::activity("rechargeExpendText10"), behind(*rank), {.color = colors::red});
    // A club without a name gets a placeholder in white instead of a name in its club colour.
    const bool named = !club.getName().empty();
    keepClear(addText<TextView>(line, named ? club.getName() : texts::activity("ranknone"), {96, 35},
                                {.color = named ? clubNameColor(club.getUid()) : colors::white}));
    showGoods(line, club.propList, {.first = {298, 48}, .width = 62, .step = 85, .origin = "2"});
  }

  static Node* addRank(Widget& line, int rank) {
    constexpr int kMedals = 3;
    constexpr Vec kPlace{96, 71};
    // Ranks 1 to 3 have a medal and a picture of the rank, so rank 2 uses cx_rank2.png and
    // cx_rank_text2.png. Rank 0 and ranks from 4 on are written as text. In both cases the node
    // with the rank is returned, because showRow places the warning behind it.
    if (rank < 1 || rank > kMedals)
      return addText<TextView>(line, texts::activity("ranktext", rank), kPlace, {.size = 22, .color = colors::yellow});
    line.add(make<ImageView>(formatted("cx_rank%d.png", rank)), 79, 48);
    return addFromLeft(line, make<ImageView>(formatted("cx_rank_text%d.png", rank)), kPlace);
  }

  const DiamondRanking& kind_;
  // Starting values for a first request that fails: showTime then uses the words of the ranking
  // phase.
  int phase_ = ActivityChongxiaoModel::Ranking, diamonds_ = 0;
  std::vector<Ref<ActivityChongxiaoVo>> rows_;
  CommonTimer* timer_ = nullptr;
  MixedRowList* list_ = nullptr;
  Label *rank_ = nullptr, *gapCaption_ = nullptr;
  LabelCoin *amount_ = nullptr, *gap_ = nullptr;
  Pending<ActivityChongxiaoModel> model_;
};

// Both doors open the same class and differ in the kind they pass.
const Door rankingDoors[] = {
    {"ActivityChongxiaoLayer19", [](int id) { return make<ActivityChongxiaoLayer>(id, kRecharged); }},
    {"ActivityChongxiaoLayer20", [](int id) { return make<ActivityChongxiaoLayer>(id, kSpent); }}};

}  // namespace
