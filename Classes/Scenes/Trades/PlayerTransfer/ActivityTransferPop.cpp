/*
 * Lists the pairs of a transfer activity in rows of two kinds. The constructor turns the pairs
 * into lines, either a club's heading or a pair; init() gives the list a height for each line, and
 * showLine() fills a row by its index in lines_. A tap on a head opens that player's card.
 */
#include "Scenes/Trades/PlayerTransfer/ActivityTransferPop.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Trades/PlayerTransfer/TransferredPlayer.h"
#include "Util/Team/UserData.h"

ActivityTransferPop* ActivityTransferPop::show(Node* parent, const Dictionary<ActivityTransferVo>& pairs) {
  return Pop::overScreen(parent, make<ActivityTransferPop>(pairs));
}

ActivityTransferPop::ActivityTransferPop(const Dictionary<ActivityTransferVo>& pairs) {
  int club = 0;
  for (auto [fromId, pair] : pairs) {
    // Adds a heading whenever the club differs from that of the pair before: clubs 3, 3, 5 give
    // heading 3, two pairs, heading 5, one pair. The pairs have to come sorted by club, or a club
    // gets several headings.
    if (pair.getToClubId() != club) lines_.push_back({.club = club = pair.getToClubId()});
    lines_.push_back({.pair = Ref(&pair)});
  }
}

bool ActivityTransferPop::init() {
  constexpr float kHeading = 47, kPair = 164;
  if (!setUp({.board = "zh_panel.png"})) return false;
  const Vec middle = board()->size().middle();
  board()->add(make<Sprite>("zh_title.png"), middle.x, board()->height() - 51);
  auto* list = addWidgets(*board())->add(
      make<MixedRowList>(Size{506, 672}, MixedRowList::Fill(this, &ActivityTransferPop::showLine)),
      middle - Vec{253, 364});
  list->setName("pairs");
  std::vector<float> heights;
  // The heights must match lines_ one to one and in order, because the list asks showLine() for
  // rows by the same index.
  for (const Line& line : lines_) heights.push_back(line.pair ? kPair : kHeading);
  list->setRows(heights);
  addButton("signinclose.png", "signinclose.png", board()->width() - 28, board()->height() - 32,
            {this, &ActivityTransferPop::close})
      ->setName("close");
  return true;
}

// A line without a pair is a heading, so pair must be checked before it is used below.
void ActivityTransferPop::showLine(Widget& row, size_t index) {
  const auto& [club, pair] = lines_[index];
  if (!pair) {
    row.add(make<ImageView>("zh_line.png"), 253, 46);
    addText<TextView>(row, texts::club(formatted("club%d", club)), {253, 20},
                      {.size = 30, .color = {208, 108, 30}, .anchor = 0.5f});
    return;
  }
  addPlayer(row, pair->getFromId(), 105);
  row.add(make<ImageView>("zh_arrow_1t.png"), 253, 100);
  addPlayer(row, pair->getToId(), 401);
}

void ActivityTransferPop::addPlayer(Widget& row, int playerId, float x) {
  const Ref<ConfigCardItem> item = playerOfTable(playerId);
  // Sets the rating before the item goes to the card; showCardInfo() later passes on the same
  // item.
  item->playerVo.setZonghe(user().getNackedPlayerZhanli(item->playerVo));
  auto* head = row.addNode(make<CardSmallItem>(), x, 100);
  head->setConfigData(item);
  head->setName(formatted("player %d", playerId));
  head->setTouchPriority(buttonPriority() - 1);
  head->onTap(this, &ActivityTransferPop::showCardInfo);
  addText<TextView>(row, item->playerVo.getName(), {x, 20}, {.size = 22, .anchor = 0.5f});
}

// The cast relies on addPlayer() setting this callback on CardSmallItem heads only.
void ActivityTransferPop::showCardInfo(Node* head) {
  openScreen("NewCardInfoLayer", Ref<Object>(static_cast<CardSmallItem*>(head)->item()));
}
