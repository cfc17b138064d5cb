// Controls, lists and actions of the engine, to be tried out.
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"
#include "engine/ui/controls.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"
#include "sample/common/gallery.h"
#include "sample/common/screen.h"

namespace {

// Shows two families of controls: those added straight to the gallery and those in a WidgetLayer.
// Buttons of both kinds and the menu item report to tapped(), which counts the taps in one label.
struct Controls : Gallery {
  Controls() : Gallery("控件") {
    row("按钮：普通 · 选中 · 不可用", 90);
    for (int i = 0; i < 3; ++i) {
      auto* button = put(make<ControlButton>("btn_normal.png", "btn_highlight.png", "btn_gray_normal.png"), 197);
      button->setScale(0.85f);
      button->setTitle("确定");
      // Button 0 stays normal, 1 is highlighted and 2 is disabled.
      button->setHighlighted(i == 1);
      button->setEnabled(i != 2);
      button->onTap(this, &Controls::tapped);
    }
    row("菜单项 · 圆环 · 滑块", 100);
    Menu* menu = add(make<Menu>());
    menu->add(make<MenuItem>("me_btn001_1t.png", "me_btn001_2t.png", this, &Controls::tapped), 110, middle());
    // The menu item was placed by hand at x 110, past put(), so an empty node goes through put()
    // ahead of the ring and the slider.
    put(make<Node>(), 200);
    put(make<RingBar>("progress002_3t.png", "progress002_1t.png", "progress002_5t.png"), 110)->setValue(0.35f);
    put(make<Slider>("progress001_2t.png", "progress001_1t.png", "stars_zncoin.png"), 230)->setValue(0.6f);
    row("输入框：提示 · 文字 · 密码", 70);
    for (int i = 0; i < 3; ++i) {
      EditBox* box = put(make<EditBox>(Size{185, 50}, "btn_gray_normal.png"), 197);
      box->setPlaceholder("输入名字");
      box->setMaxLength(12);
      // Box 0 stays empty for its placeholder, 1 has a visible text and 2 a hidden one.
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
    // The handlers above are registered while answer_ is still null, and tapped() doesn't check
    // it, so no tap may arrive before this line has run.
    answer_ = add(make<Label>("", 22, colors::green), width() / 2, 60);
    answer_->setName("answer");
  }
  void tapped() { answer_->setText("点了 " + std::to_string(++taps_) + " 次"); }
  static Ref<Controls> sample() { return make<Controls>(); }

 private:
  Label* answer_ = nullptr;
  int taps_ = 0;
};

// The table gets this gallery as its source and asks it for the count, the size and the cells, so
// the gallery must exist for as long as the table uses it.
struct Lists : Gallery, TableSource {
  Lists() : Gallery("列表") {
    row("表格，一万行：只有看得见的行存在", 500);
    // 250 is half of the height, which centres the table on its row. It ends at x 304; the list
    // beside it runs from 336 to 616, where the pages below end too (24 + 592).
    TableView* table = add(make<TableView>(this, Size{280, 500}), 24, middle() - 250);
    table->setName("table");
    table->reloadData();
    WidgetLayer* widgets = add(make<WidgetLayer>());
    ListView* list = widgets->add(make<ListView>(), 336, middle() - 250);
    list->setSize(280, 500);
    list->setMargin(6);
    for (int i = 1; i <= 20; ++i) {
      // Every third entry is taller: six of 90 and fourteen of 56 make 1324 before margins, more
      // than the 500 in view.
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
      // The picture's centre is that of the page, so 6 remain at the left and right and 5 above
      // and below.
      picture->setSize(580, 250);
      pages->addPage(page);
    }
  }
  int numberOfCellsInTableView(TableView*) override { return 10000; }
  Size cellSizeForTable(TableView*) override { return {280, 64}; }
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override {
    Ref<TableCell> cell = table->dequeue();
    if (!cell) cell = make<TableCell>();
    // A reused cell still holds the layer and the label of its former row; without this they would
    // pile up.
    cell->removeAll();
    // Only 60 of the cell's 64 are coloured, which leaves a gap between rows.
    cell->add(make<ColorLayer>(Color{46, 70, 104}, 280, 60));
    cell->add(make<Label>("第 " + std::to_string(index + 1) + " 名", 20), 140, 30);
    return cell;
  }
  static Ref<Lists> sample() { return make<Lists>(); }
};

struct Motion : Gallery {
  Motion() : Gallery("动作") {
    // Runs four steps without end: the action, a pause, its reverse and a pause. With 1.5 seconds
    // for the action, a round takes 3.8 seconds. The reverse brings the sprite back to its start,
    // so way must be an action that can be reversed.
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
    // Both parts last 1.5 seconds, so the two full turns end together with the movement.
    ball("边走边转", act::together({act::moveBy(1.5f, {500, 0}), act::rotateBy(1.5f, 720)}));
    ball("淡出", act::fadeOut(1.5f));
    ball("放大", act::elasticOut(act::scaleBy(1.5f, 2)));
  }
  static Ref<Motion> sample() { return make<Motion>(); }
};

// Each screen gets a name and the address of a function that makes the gallery, rather than a
// finished gallery, since these objects are constructed during static initialization.
Screen controls{"gallery controls", &Controls::sample}, lists{"gallery lists", &Lists::sample},
    motion{"gallery motion", &Motion::sample};

}  // namespace
