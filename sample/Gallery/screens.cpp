// Every kind of node, control, text and list of the engine, to be looked at.
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"
#include "engine/ui/controls.h"
#include "engine/ui/editbox.h"
#include "engine/ui/richtext.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"
#include "sample/common/screen.h"

namespace {

constexpr Color kCaption{150, 175, 210};

// Things in rows, each with a line that says what it is.
class Gallery : public Layer {
 public:
  explicit Gallery(const std::string& title) : y_(height() - 90) {
    add(make<ColorLayer>(Color{20, 32, 52}));
    add(make<Label>(title, 32), width() / 2, height() - 45);
  }

 protected:
  // "high": room for the things below the line.
  void row(const std::string& caption, float high) {
    Label* line = add(make<Label>(caption, 18, kCaption), 24, y_ - 14);
    line->setAnchor(0, 0.5f);
    add(make<ColorLayer>(Color{60, 80, 110}, width() - 48, 1), 24, y_ - 30);
    y_ -= high + 40;
    middle_ = y_ + high / 2 + 4;
    x_ = 24;
  }
  template <class T>
  T* put(const Ref<T>& thing, float room) {
    x_ += room;
    add(thing, x_ - room / 2, middle_);
    return thing.get();
  }
  float middle() const { return middle_; }

 private:
  float y_, middle_ = 0, x_ = 0;
};

struct Pictures : Gallery {
  Pictures() : Gallery("图片") {
    row("原样 · 镜像 · 上下翻转 · 染色 · 半透明 · 变灰 · 旋转 · 缩放", 110);
    const auto head = [&] { return put(make<Sprite>("head_new_10007915.png"), 74); };
    for (int i = 0; i < 8; ++i) {
      Sprite* sprite = head();
      sprite->setScale(0.65f);
      if (i == 1) sprite->setFlip(true, false);
      if (i == 2) sprite->setFlip(false, true);
      if (i == 3) sprite->setColor(colors::orange);
      if (i == 4) sprite->setOpacity(110);
      if (i == 5) sprite->setGrey(true);
      if (i == 6) sprite->setRotation(30);
      if (i == 7) sprite->setScale(0.4f, 0.65f);
    }
    row("九宫格：中间拉伸，四角不变", 90);
    for (const float wide : {80.0f, 160.0f, 320.0f})
      put(make<NineSlice>("btn_normal.png"), wide + 12)->setSize(wide, 70);
    row("图片的一部分", 110);
    for (int i = 0; i < 4; ++i)
      put(make<Sprite>("head_new_10007915.png"), 120)->setPart({0, 0, 102, 25.5f * static_cast<float>(i + 1)});
    row("进度条：向右 · 向左 · 从中间", 50);
    const std::pair<Vec, Vec> growths[] = {{{0, 0.5f}, {1, 0}}, {{1, 0.5f}, {1, 0}}, {{0.5f, 0.5f}, {1, 0}}};
    for (const auto& [from, axes] : growths) {
      ProgressBar* bar = put(make<ProgressBar>(make<Sprite>("tili_big_bar_02.png")), 205);
      bar->setGrowth(from, axes);
      bar->setPercent(60);
    }
    row("自由绘制", 110);
    DrawNode* drawing = put(make<DrawNode>(), 0);
    drawing->polygon({{20, -40}, {110, -40}, {90, 40}, {40, 40}}, {200, 60, 60}, 3, colors::white);
    drawing->segment({150, -30}, {250, 30}, 6, colors::green);
    drawing->dot({310, 0}, 36, colors::orange);
    drawing->rectangle({380, -35, 100, 70}, {60, 120, 220, 160});
    row("层次：后面 · 父节点 · 前面", 130);
    Node* parent = put(make<Sprite>("card_new_10007915.png"), 150);
    parent->setScale(0.4f);
    parent->add(make<ColorLayer>(Color{220, 120, 30}, 206, 294), Vec{-60, 30}, -1);
    parent->add(make<ColorLayer>(Color{40, 160, 90, 200}, 120, 120), Vec{120, -20}, 1);
  }
  static Ref<Pictures> sample() { return make<Pictures>(); }
};

struct Texts : Gallery {
  Texts() : Gallery("文字") {
    constexpr char kLong[] =
        "本赛季的联赛冠军将获得五万欧元和一名五星球员，第二名获得三万欧元。Good luck to all managers!";
    row("字号 · 颜色 · 粗体 · 描边", 60);
    for (const float size : {14.0f, 20.0f, 28.0f, 40.0f}) put(make<Label>("球队", size), size * 2 + 24);
    put(make<Label>("金色", 28, Color{255, 210, 90}), 80);
    put(make<Label>("粗体", 28), 80)->setBold(true);
    put(make<Label>("描边", 28), 80)->setOutline({160, 30, 30}, 2);
    row("固定宽度：左 · 中 · 右", 210);
    for (const Align align : {Align::Left, Align::Center, Align::Right})
      put(make<Label>(kLong, 18, Size{180, 0}, align), 196);
    row("固定区域：上 · 中 · 下", 110);
    for (const VAlign align : {VAlign::Top, VAlign::Center, VAlign::Bottom}) {
      put(make<ColorLayer>(Color{40, 60, 90}, 180, 100), 0)
          ->setPosition(24 + 196 * static_cast<float>(align), middle() - 50);
      put(make<Label>("两行文字\n在区域里", 20, Size{180, 100}, Align::Center, align), 196);
    }
    row("竖排", 130);
    put(make<Label>("足球经理", 24, Size{24, 0}), 40);
    row("图片字体 · 数字条", 60);
    put(make<BitmapLabel>("购买"), 120);
    put(make<AtlasLabel>("0123456789", "headnum.png", 36, 68, '0'), 400)->setScale(0.6f);
    row("彩色文字，按宽度换行", 110);
    RichTextView* rich = put(make<RichTextView>(580.0f), 592);
    rich->setY(middle() + 45);
    rich->addText("恭喜 ", colors::white, 22);
    rich->addText("海港竞技", {255, 210, 90}, 22);
    rich->addText(" 在决赛中以 ", colors::white, 22);
    rich->addText("3:1", colors::green, 28);
    rich->addText(" 击败对手，获得本届杯赛的冠军，全队奖励 ", colors::white, 22);
    rich->addPicture("stars_zncoin.png");
    rich->addText(" 500", {255, 210, 90}, 22);
  }
  static Ref<Texts> sample() { return make<Texts>(); }
};

struct Controls : Gallery {
  Controls() : Gallery("控件") {
    row("按钮：普通 · 选中 · 不可用", 90);
    for (int i = 0; i < 3; ++i) {
      auto* button = put(make<ControlButton>("btn_normal.png", "btn_highlight.png", "btn_gray_normal.png"), 197);
      button->setScale(0.85f);
      button->setTitle("确定");
      button->setHighlighted(i == 1);
      button->setEnabled(i != 2);
      button->onTap(this, &Controls::tapped);
    }
    row("菜单项 · 圆环 · 滑块", 100);
    Menu* menu = add(make<Menu>());
    menu->add(make<MenuItem>("me_btn001_1t.png", "me_btn001_2t.png", this, &Controls::tapped), 110, middle());
    put(make<Node>(), 200);
    put(make<RingBar>("progress002_3t.png", "progress002_1t.png", "progress002_5t.png"), 110)->setValue(0.35f);
    put(make<Slider>("progress001_2t.png", "progress001_1t.png", "stars_zncoin.png"), 230)->setValue(0.6f);
    row("输入框：提示 · 文字 · 密码", 70);
    for (int i = 0; i < 3; ++i) {
      EditBox* box = put(make<EditBox>(Size{185, 50}, "btn_gray_normal.png"), 197);
      box->setPlaceholder("输入名字");
      box->setMaxLength(12);
      if (i > 0) box->setText(i == 1 ? "海港竞技" : "secret");
      if (i == 2) box->setHides(EditBox::Hides::Text);
    }
    WidgetLayer* widgets = add(make<WidgetLayer>());
    row("部件按钮 · 不亮 · 复选框", 90);
    Button* bright =
        widgets->add(make<Button>("btn_normal.png", "btn_highlight.png", "btn_gray_normal.png"), 130, middle());
    bright->setCaption("领取");
    bright->onTap(this, &Controls::tapped);
    Button* dark =
        widgets->add(make<Button>("btn_normal.png", "btn_highlight.png", "btn_gray_normal.png"), 370, middle());
    dark->setCaption("已领取");
    dark->setEnabled(false);
    widgets->add(make<CheckBox>("clothlock.png", "cardstar1.png"), 550, middle())->setSelected(true);
    row("进度 · 滑动条", 60);
    widgets->add(make<LoadingBar>("tili_big_bar_01.png"), 130, middle())->setPercent(70);
    widgets->add(make<SliderView>("progress001_2t.png", "progress001_1t.png", "stars_zncoin.png"), 430, middle())
        ->setPercent(40);
    answer_ = add(make<Label>("", 22, colors::green), width() / 2, 60);
    answer_->setName("answer");
  }
  void tapped() { answer_->setText("点了 " + std::to_string(++taps_) + " 次"); }
  static Ref<Controls> sample() { return make<Controls>(); }

 private:
  Label* answer_ = nullptr;
  int taps_ = 0;
};

struct Lists : Gallery, TableSource {
  Lists() : Gallery("列表") {
    row("表格，一万行：只有看得见的行存在", 500);
    TableView* table = add(make<TableView>(this, Size{280, 500}), 24, middle() - 250);
    table->setName("table");
    table->reloadData();
    WidgetLayer* widgets = add(make<WidgetLayer>());
    ListView* list = widgets->add(make<ListView>(), 336, middle() - 250);
    list->setSize(280, 500);
    list->setMargin(6);
    for (int i = 1; i <= 20; ++i) {
      Panel* entry = list->append(make<Panel>(280.0f, i % 3 == 0 ? 90.0f : 56.0f));
      entry->setBackground(Color{46, 70, 104});
      entry->add(make<TextView>("第 " + std::to_string(i) + " 条消息", 20), 140, entry->height() / 2);
    }
    row("翻页", 260);
    PageView* pages = widgets->add(make<PageView>(), 24, middle() - 130);
    pages->setSize(592, 260);
    for (const char* name : {"audit_carrer_big.png", "cardstagebkg.png", "audit_jijingImg.png"}) {
      auto page = make<Panel>(592.0f, 260.0f);
      ImageView* picture = page->add(make<ImageView>(name), 296, 130);
      picture->setKeepsSize(true);
      picture->setSize(580, 250);
      pages->addPage(page);
    }
  }
  int numberOfCellsInTableView(TableView*) override { return 10000; }
  Size cellSizeForTable(TableView*) override { return {280, 64}; }
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override {
    Ref<TableCell> cell = table->dequeue();
    if (!cell) cell = make<TableCell>();
    cell->removeAll();
    cell->add(make<ColorLayer>(Color{46, 70, 104}, 280, 60));
    cell->add(make<Label>("第 " + std::to_string(index + 1) + " 名", 20), 140, 30);
    return cell;
  }
  static Ref<Lists> sample() { return make<Lists>(); }
};

struct Motion : Gallery {
  Motion() : Gallery("动作") {
    const auto ball = [&](const std::string& caption, act::Any way) {
      row(caption, 70);
      Sprite* sprite = put(make<Sprite>("stars_zncoin.png"), 60);
      sprite->run(act::forEver(act::sequence({way, act::delay(0.4f), way->reverse(), act::delay(0.4f)})));
    };
    ball("匀速", act::moveBy(1.5f, {500, 0}));
    ball("先慢后快", act::easeIn(act::moveBy(1.5f, {500, 0}), 3));
    ball("先快后慢", act::exponentialOut(act::moveBy(1.5f, {500, 0})));
    ball("弹跳", act::bounceOut(act::moveBy(1.5f, {500, 0})));
    ball("跳跃", act::jumpBy(1.5f, {500, 0}, 40, 3));
    ball("边走边转", act::together({act::moveBy(1.5f, {500, 0}), act::rotateBy(1.5f, 720)}));
    ball("淡出", act::fadeOut(1.5f));
    ball("放大", act::elasticOut(act::scaleBy(1.5f, 2)));
  }
  static Ref<Motion> sample() { return make<Motion>(); }
};

Screen pictures{"gallery pictures", &Pictures::sample}, texts{"gallery texts", &Texts::sample},
    controls{"gallery controls", &Controls::sample}, lists{"gallery lists", &Lists::sample},
    motion{"gallery motion", &Motion::sample};

}  // namespace
