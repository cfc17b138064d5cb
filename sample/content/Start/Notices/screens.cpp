/*
 * Lists the customer service and two kinds of notice board. Both boards come from notices(), which
 * fills the user's notice list and then creates the requested class.
 */
#include "Control/Doors.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Start/Notices/FoldedAffichePop.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> service() { return makeScreen("KefuPop"); }

template <class Board>
Ref<Board> notices() {
  const char* texts[][2] = {{"赛季开启", "新赛季的联赛今晚 20:30 打响，别忘了在赛前检查球员的体能与状态。"},
                            {"限时招募", "传奇球星限时加入招募，十连必得五星球员。活动持续到本周日。"},
                            {"每日体力", "每天 12 点、18 点、20 点可以领取免费体力，记得准时上线。"},
                            {"维护预告", "本周四凌晨 4 点至 6 点停机维护，结束后将通过邮件发放补偿。"}};
  // This refers to the user's own list, so it is filled before the board is created.
  auto& board = user().noticeListDic;
  for (int i = 0; i < std::ssize(texts); ++i) {
    auto notice = make<LoginNoticeVo>();
    notice->setId(i + 1);
    notice->setTitle(texts[i][0]);
    notice->setDesc(texts[i][1]);
    // The jumps are 2, 6, 0 and 0, so that notices with and without one appear.
    notice->setJump(i == 0 ? 2 : i == 1 ? 6 : 0);
    // The first notice carries sampleItems(4) and the second sampleItems(3); the others get no
    // goods.
    if (i < 2) notice->package.goods = sampleItems(4 - i);
    board.set(i + 1, notice);
  }
  return make<Board>();
}

Ref<FoldedAffichePop> folded() {
  auto board = notices<FoldedAffichePop>();
  // A finished touch on the first notice; the board must have a widget of this name.
  board->find<Widget>("notice 1")->sendTouch(TouchEvent::Ended);
  return board;
}

const Screen screens[] = {
    {"customer service", &service}, {"notice board", &notices<NewAffichePop>}, {"notice board folded", &folded}};

}  // namespace
