// Labels, counters, posters and other small things, and the pops that ask or explain.
#include "Data/Lineup/SubPos.h"
#include "Data/Lineup/TacticsInfo.h"
#include "Scenes/Common/Cards/PosterItems.h"
#include "Scenes/Common/Cards/RelationWidgets.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Effects/CommonDrawPolygon.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/SuperRichText.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Labels/ValueLabels.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Common/Pitch/LineupWidgets.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/SetNamePop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/gallery.h"
#include "sample/world/screen.h"

namespace {

// Shows labels, bars, posters and rich text in captioned rows. Nodes go in with put(), which takes
// a width, or with add() at an explicit place; the latter read middle() after the row() call they
// belong to, so keep that order.
struct Labels : Gallery {
  Labels() : Gallery("标签") {
    row("俱乐部名字：贵族、排名、协会；荣誉", 40);
    put(make<PrivilegeLabel>("星河竞技", 24.0f, 6, true, 3, true), 10);
    // Holds just the two fields that the honour label is given here; FIELD supplies the setters
    // used below.
    struct Title : BaseObject {
      FIELD(int, Type)
      FIELD(int, MinType)
    };
    Dictionary<Title> titles;
    for (int i = 1; i <= 3; ++i) {
      // The dictionary starts empty, so need() makes the entry on the first call, and the second
      // call reaches the same one.
      titles.need(i).setType(i);
      titles.need(i).setMinType(1);
    }
    auto honoured = make<NewPrivilegeLabel>("云顶城", 24.0f);
    honoured->setHonourInfo(titles);
    honoured->setAnchor(0, 0.5f);
    add(honoured, 330, middle());
    row("数量够与不够 · 一行加成", 40);
    // The two labels show both cases of the caption: 8 of 5 is enough, 3 of 5 is not.
    auto few = make<PropertyNumLabel>(3, 5);
    few->updatePropertyNum(3, 5);
    put(make<PropertyNumLabel>(8, 5), 80);
    put(few, 80);
    auto bonus = make<SelfRelationValue>(
        20.0f, SelfRelationValue::Colors{colors::white, colors::green, colors::yellow, colors::orange, colors::red});
    bonus->updateValue(5, 125, 30, 15, 5);
    add(bonus, 240, middle());
    row("进度条，四种样子", 70);
    // Draws the same values in styles 1 to 4, so only the style differs. The fourth bar gets a
    // slightly wider place, 150 instead of 145.
    for (int style = 1; style <= 4; ++style) {
      auto* bar = put(make<PowerProgressBar>("t_qinmi2.png", "t_qinmi1.png", style), style == 4 ? 150 : 145);
      bar->setScale(0.6f);
      bar->updateBar(40, 7, 80);
    }
    row("滚动的综合 · 页码 · 开启等级", 60);
    auto* board = put(make<ScrollZongheItem>(), 320);
    // Two calls in a row give the board a change to roll through. The first value rises by 16, the
    // second falls by 25 and the third rises by 9, so both directions can be seen.
    board->setZongHeValue(1234, 870, 999);
    board->setZongHeValue(1250, 845, 1008);
    put(make<PageCountView>("info_count1.png", "info_count2.png", 4, 8), 40)->setPageIndex(2);
    put(make<CommonLevelImg>(45), 230);
    row("海报：未拼成、拼成 · 碎片 · 技能 · 替补席", 280);
    // Three pieces give a poster that is not yet put together, four give one that is; see poster()
    // for how the number decides this.
    put(poster(1, 0, 3), 170)->setScale(0.85f);
    put(poster(7, 2, 4), 170)->setScale(0.85f);
    auto piece = make<PosterRecruitItem>();
    const GoodsVo goods(3, 1590);
    piece->setGoodsVo(&goods);
    piece->setNew(true);
    put(piece, 160)->setScale(0.85f);
    // Left at its defaults, so the seat shows the state of a place that has not been set up.
    SubPosVo closed;
    auto* seat = put(make<SubstituteItem>(), 100);
    seat->setConfigData(&closed);
    row("富文本", 110);
    auto text = make<SuperRichText>();
    // The text mixes sized and coloured fonts, numbered paragraphs, line breaks and an image
    // within a line, so one sample covers all these tags.
    text->renderHtml(
        "<font color=\"FFE08A\" size=\"24\">比赛规则</font><br/><NUM ORDER=\"1.\"/>每场比赛消耗<font "
        "color=\"00FF00\">6点</font>"
        "体力，<img src=\"coin.png\"/>奖励随等级提高。<br/><NUM ORDER=\"2.\"/>第二天零点重置。",
        480);
    add(text, 320, middle() + 52);
  }
  // The number of pieces decides the state. With 3 the tip is on and the poster is not owned; with
  // 4 it is owned and composed, with quality 3 and the given stage. The stage has no effect for
  // other numbers: poster(1, 0, 3) ignores its 0.
  static Ref<PosterItem> poster(int id, int stage, int pieces) {
    auto item = make<ConfigPosterItem>();
    item->setActiveNum(pieces);
    item->setShowTip(pieces == 3);
    // The table's record is const and shared, so the item gets its own copy. When the id is not
    // found, the item's poster stays unset.
    if (const PosterDataVo* found = PosterData::getInstance()->getPosterDataById(id))
      item->poster = make<PosterDataVo>(*found);
    if (pieces == 4) {
      item->own = make<PosterUserVo>();
      item->own->setCompose(1);
      item->own->setQuality(3);
      item->own->setStage(stage);
    }
    auto made = make<PosterItem>();
    made->setConfigData(item);
    return made;
  }
  static Ref<Labels> sample() { return make<Labels>(); }
};

// Shows one attacking and one defending tactic card, then the polygon drawing. The second
// constructor argument and the id looked up are the same number, 1 and then 6, and should change
// together.
struct Tactics : Gallery {
  Tactics() : Gallery("战术与多边形") {
    row("进攻战术", 340);
    put(make<TacticsItem>(1, 1), 592)->updateItem(tactic(1));
    row("防守战术", 340);
    put(make<TacticsItem>(2, 6), 592)->updateItem(tactic(6));
    add(make<CommonDrawPolygon>());
  }
  // Wraps a lookup that answers through an out parameter, so the result can be used directly
  // within an expression.
  static TacticsVo tactic(int id) {
    TacticsVo found;
    TacticsInfo::getInstance()->getTacticsInfoById(id, found);
    return found;
  }
  static Ref<Tactics> sample() { return make<Tactics>(); }
};

// This and the other questions pass an empty callback, so confirming sets off nothing further
// here.
void ask() { CsCommonPop::show("购买次数", "花费50钻石购买一次挑战机会？", {}); }
// Covers an empty title together with a long text, unlike the short question above.
void askLong() {
  CsCommonPop::show(
      "", "交换之后，两名球员的训练成果、装备与所有加成都会互换，并且在七天之内不能再次交换。确定要继续吗？", {});
}
void goAndGet() { CsCommonPop::offerRecharge("您的钻石不足，是否前往充值页面？"); }
void nameIt() { SetNamePop::show("请输入方案名称", "主力阵容", {}); }
void rule() { CommonRulePop::show(12); }
void picture() { DescriptionScrollPop::show(3); }
// The four pictures are passed in the order of their numbers.
void success() { AnimateCommon::show({"success_1.png", "success_2.png", "success_3.png", "success_4.png"}); }

// Galleries are listed by their sample() function, while pops go through over, which supplies the
// stage beneath them.
const Screen screens[] = {
    {"labels", &Labels::sample},      {"tactics cards", &Tactics::sample},  {"pop ask", &over<ask>},
    {"pop ask long", &over<askLong>}, {"pop jump", &over<goAndGet>},        {"pop name", &over<nameIt>},
    {"pop rule", &over<rule>},        {"pop rule picture", &over<picture>}, {"success", &over<success>}};

}  // namespace
