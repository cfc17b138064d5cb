/*
 * Keeps a saved list of the story's files and compares the disk with it. checkFileIntact()
 * requests the list when none is saved; the answer arrives later in onDownloadFileListCb(), which
 * saves it for the next check. Nothing of the list stays in memory, so a query parses the saved
 * file anew.
 */
#include "Util/Phone/FileIntactManager.h"

#include <algorithm>

#include "Util/Team/UserData.h"
#include "engine/base/disk.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/propertylist.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"

namespace {

constexpr const char* kList = "filelist.xml";

std::string listPath() { return files::writableDirectory() + kList; }
Json::Value readStored() { return parsePropertyList(files::readPath(listPath()).value_or("")); }

}  // namespace

FileIntactManager* FileIntactManager::getInstance() { return single<FileIntactManager>(); }

bool FileIntactManager::isStoryFile(const std::string& name) {
  constexpr std::string_view kKinds[] = {".png", ".jpg", ".mp3", ".txt"};
  return std::ranges::any_of(kKinds, [&](std::string_view kind) { return lowered(name).ends_with(kind); });
}

bool FileIntactManager::isFileExist(const std::string& name) const { return files::exists(name); }
std::string FileIntactManager::getVersion() const { return text(readStored(), "version"); }
std::string FileIntactManager::getPackageSize() const { return text(readStored(), "packge_size"); }

void FileIntactManager::getDownloadFileList() {
  HttpRequest request;
  request.url = user().getCosUrl() + "kq/story/" + kList;
  request.connectSeconds = 30;
  HttpClient::get().send(std::move(request), {this, &FileIntactManager::onDownloadFileListCb});
}

void FileIntactManager::onDownloadFileListCb(const HttpResponse& response) {
  if (!response.success) return logInfo("Receive Error! %s: %s", kList, response.error);
  // Text that does not parse to an object must not replace the saved list.
  if (!parsePropertyList(response.body).isObject())
    return logInfo("%s is not a valid list of the story's files", kList);
  // A folder would keep isFile() false, so that every check would request the list again.
  if (!files::isFile(listPath())) files::removeTree(listPath());  // a package may have brought a folder of this name
  files::writeToDisk(listPath(), response.body);
}

bool FileIntactManager::checkFileIntact(int chapter) {
  if (!files::isFile(listPath())) {
    getDownloadFileList();
    // The check cannot wait for the answer, so it reports the package as complete for now.
    return true;
  }
  const Json::Value all = readStored();
  if (text(all, "version") != settings::getText("storyVersion", "0")) return false;
  // Chapter 3 looks under "story03", chapter 0 under "story".
  for (const Json::Value& name : list(all, chapter == 0 ? "story" : formatted("story%02d", chapter)))
    if (isStoryFile(text(name)) && !isFileExist(text(name))) return false;
  return true;
}
