/*
 * Builds a board with a text area, a hidden edit box and two buttons, and posts the edited text
 * under the name that belongs to the notice type. A tap on the area is passed to the edit box,
 * whose delegate calls write the typed text back into the area. The area therefore holds the text
 * that is posted in the end.
 */
#include "Scenes/Clans/Society/SocietyNoticePop.h"

#include "Base/Texts.h"

namespace {

// Positions count from the middle of the board.
struct NoticeForm {
  const char *board, *placeholder;
  Size field;
  float fieldY;
  float buttonsAboveFoot;
};
constexpr NoticeForm kUsualNotice{"so_pop.png", "inputtext", {424, 190}, 6, 42};
constexpr NoticeForm kStadiumNotice{"so_stadium_notice.png", "inputtext2", {426, 170}, 19, 50};

// Indexed by NoticeType, so the order must follow the enum's values 0 to 2.
constexpr const char* kNoticeListeners[] = {"SocietyLayer", "SocietyStadiumContentionLayer", "TeamLayer"};

}  // namespace

bool SocietyNoticePop::init() {
  const NoticeForm& form = noticeType_ == Stadium ? kStadiumNotice : kUsualNotice;
  setUp({.board = ""});
  auto* board = addWidgets(*this)->add(make<ImageView>(form.board), size().middle());

  field_ = board->add(make<TextArea>(form.field, texts::society(form.placeholder)), 0, form.fieldY);
  field_->setName("notice area");
  field_->setText(firstText_);
  field_->onTap(this, &SocietyNoticePop::openKeyboard);

  input_ = board->addNode(make<EditBox>(Size{424, 4}, "showmask.png"), 0, 6);
  input_->setFont(14, colors::white);
  input_->setText(firstText_);
  input_->setDelegate(this);
  input_->setVisible(false);

  // The foot lies half the board's height below its middle: a board 400 high with 42 above the
  // foot gives 42 - 200 = -158.
  const float y = form.buttonsAboveFoot - board->height() / 2;
  auto* modify = board->add(make<Button>("so_pop_modify_1t.png", "so_pop_modify_2t.png"), -100, y);
  modify->setName("modify");
  modify->onTap(this, &SocietyNoticePop::modifyItemCallback);
  auto* back = board->add(make<Button>("so_pop_back_1t.png", "so_pop_back_2t.png"), 100, y);
  back->setName("cancel");
  back->onTap(this, &SocietyNoticePop::close);
  return true;
}

void SocietyNoticePop::modifyItemCallback() {
  // This reference keeps the pop alive for close(), even if a listener lets go of it during the
  // notification.
  const Ref<Pop> held(this);
  // The type is a plain int, so the range is checked before it is used as an index; for other
  // values nothing is posted and the pop just closes.
  if (noticeType_ >= Society && noticeType_ <= Signature)
    notifications::post(kNoticeListeners[noticeType_], make<Box<std::string>>(field_->text()));
  close();
}
