/*
 * Serves two books of lessons with one set of callbacks. The book picks the command number when a
 * request goes out, and for a single question it also picks the keys by which the response is
 * read. Title and answers end up in the one questionVo, whichever request brought them.
 */
#include "Model/Grounds/FormationStudy/FormationStudyModel.h"

bool FormationStudyModel::sectionListInfo(StudyBook book, Call<> done) {
  return post(book == StudyBook::Football ? 1946 : 1587, &FormationStudyModel::sectionListCb, done);
}

bool FormationStudyModel::questionInfo(StudyBook book, int section, Call<> done) {
  // The callback receives only the data, so the book is kept here for questionInfoCb. It must be
  // set before the request is sent.
  book_ = book;
  return post(book == StudyBook::Football ? 1947 : 1588, {{"matchId", section}}, &FormationStudyModel::questionInfoCb,
              done);
}

bool FormationStudyModel::answerQuestion(StudyBook book, int section, int answer, Call<> done) {
  return post(book == StudyBook::Football ? 1948 : 1589, {{"matchId", section}, {"questionId", answer}},
              &FormationStudyModel::answerCallback, done);
}

void FormationStudyModel::sectionListCb(const Json::Value& data) {
  static constexpr FieldOf<FormationStudyModel> kState[] = {
      FIELDS(FormationStudyModel, PlotStatus, PlotId, MatchId),
      {"formationChapterMission", &FormationStudyModel::mFootBallClassChapterTip}};
  read(*this, data, kState);
  for (const Json::Value& section : list(data, "matchList"))
    sectionStatusDic.set(integer(section, "id"), make<Box<int>>(integer(section, "status")));
  // The question that comes with the section list uses the same keys for both books, which is why
  // sectionListInfo does not store its book.
  readQuestion(member(data, "question"), "list", "desc");
}

void FormationStudyModel::questionInfoCb(const Json::Value& data) {
  const bool football = book_ == StudyBook::Football;
  // For the football book an answer's text is under "answer" in "answerList"; for the other it is
  // under "desc" in "list".
  readQuestion(member(data, "question"), football ? "answerList" : "list", football ? "answer" : "desc");
}

void FormationStudyModel::readQuestion(const Json::Value& question, const char* answers, const char* words) {
  questionVo->setTitle(text(question, "title"));
  for (const Json::Value& answer : list(question, answers))
    questionVo->answerDic.set(integer(answer, "id"), make<Box<std::string>>(text(answer, words)));
}

void FormationStudyModel::answerCallback(const Json::Value& data) {
  static constexpr FieldOf<FormationStudyModel> kOutcome[] = {
      FIELDS(FormationStudyModel, PlotStatus, AwardType, Type, OpenMatchId)};
  read(*this, data, kOutcome);
  parseCommonAward(list(data, "awardList"), awardDic);
}

// Rewards go into the same awardDic that answerCallback and awardGetCb use, so its content depends
// on which response came last.
void FormationStudyModel::taskInfoCb(const Json::Value& data) {
  setAwardStatus(integer(data, "awardStatus"));
  parseCommonAward(list(data, "awardList"), awardDic);
  for (const Json::Value& section : list(data, "matchList"))
    taskMatchDic.set(integer(section, "matchId"), make<Box<int>>(integer(section, "matchStatus")));
}
