/*
 * Runs the game's native library inside Java programs and inspects the library file itself.
 * runJava() compiles the Java sources and starts one class with the library, a data folder and a
 * resource folder; outputOf() runs the shell commands and returns what they print. If JNI_LIBRARY
 * is not defined, a skipped test takes the place of all this.
 */
#include <gtest/gtest.h>

#include <array>
#include <cstdio>
#include <regex>
#include <set>
#include <sstream>
#include <string>

#include "Base/Keys.h"
#include "engine/base/files.h"
#include "sample/server/server.h"
#include "sample/world/world.h"
#include "tests/driver/net.h"

namespace {

#ifdef JNI_LIBRARY

// Reads to the end before pclose(), which then gives the exit status. If popen() fails, the loop
// is skipped and the expectation reports the command. A pipe carries standard output alone, so a
// command whose errors matter has to add 2>&1.
std::string outputOf(const std::string& command) {
  FILE* run = popen(command.c_str(), "r");
  std::string output;
  std::array<char, 4096> block;
  while (const size_t count = run ? fread(block.data(), 1, block.size(), run) : 0) output.append(block.data(), count);
  EXPECT_TRUE(run && pclose(run) == 0) << command << "\n" << output.substr(0, 4000);
  return output;
}

void runJava(const std::string& mainClass, const std::string& library, const std::string& resources = SOURCE_FOLDER) {
  const std::string classes = files::writableDirectory() + "classes", data = files::writableDirectory() + mainClass;
  files::makeFolder(data);
  // The && keeps java from starting after a failed compilation, and the status of javac then
  // reaches outputOf().
  std::string command = "javac -encoding UTF-8 -d " + classes + " " JNI_SOURCES "/com/kestrom/goalmere/*.java 2>&1 && ";
#if __has_feature(address_sanitizer)
  // The virtual machine handles its own segmentation faults and never gives everything back.
  command += "ASAN_OPTIONS=handle_segv=0:detect_leaks=0 LD_PRELOAD=\"" ASAN_RUNTIME
             " $(clang++ -print-file-name=libstdc++.so)\" ";
#endif
  // Settings added just before this stand between the && and java, so they hold for the virtual
  // machine and not for javac.
  command += "java -Dfile.encoding=UTF-8 -cp " + classes + " com.kestrom.goalmere." + mainClass + " " + library + " " +
             data + " " + resources + " 2>&1";
  const std::string output = outputOf(command);
  // An exit status of 0 is not enough: the program must also reach its last line, and nothing may
  // be printed after it, errors included.
  EXPECT_TRUE(output.ends_with("done\n")) << output.substr(0, 4000);
}

TEST(JavaHost, TheGameRunsInsideAJavaProgram) { runJava("BothWays", JNI_ECHO); }

// Runs with the sample's server. The resources only contain the settings and the login button.
TEST(JavaHost, AnAppShowsItsLoginButtonAndLogsInWithIt) {
  const std::string resources = files::writableDirectory() + "resources/", kLocal = "http://127.0.0.1:8907/";
  files::makeFolder(resources + "config");
  files::makeFolder(resources + "NewUI/Login");
  sample::World world(TestNet::world());
  for (const std::string picture : {"denglu000_1t.png", "denglu000_2t.png"})
    files::writePath(resources + "NewUI/Login/" + picture, files::readPath(world.make(picture)).value());
  const sample::Server server({.world = TestNet::world(), .signingKeys = keys().signing});
  std::string settings = files::readPath(SOURCE_FOLDER "/config/settings.json").value();
  // Each search starts at the beginning again, so the loop ends because the server's address does
  // not contain kLocal.
  for (size_t at; (at = settings.find(kLocal)) != settings.npos;) settings.replace(at, kLocal.size(), server.address());
  files::writePath(resources + "config/settings.json", settings);
  runJava("FirstStart", JNI_LIBRARY, resources);
  const auto logins = server.requests("ucGetUserInfo");
  // Exactly one request: a login sent twice fails here too. The assertion also protects the access
  // to logins[0].
  ASSERT_EQ(logins.size(), 1u);
  EXPECT_EQ(logins[0].data["sid"], "session 7");
}

TEST(JavaHost, TheLibraryExportsOnlyWhatTheAppDeclares) {
  // The virtual machine looks up JNI_OnLoad by its name, so no Java source declares it and it is
  // listed by hand.
  std::set<std::string> declared{"JNI_OnLoad"}, exported;
  for (const std::string owner : {"GameSurface", "Goalmere"}) {
    const std::string source = files::readPath(JNI_SOURCES "/com/kestrom/goalmere/" + owner + ".java").value();
    // Finds the word before the bracket: "native void draw(" in GameSurface.java gives draw, and
    // with package and class the symbol Java_com_kestrom_goalmere_GameSurface_draw. The return
    // type has to be one word without spaces.
    static const std::regex kNative("native \\S+ (\\w+)\\(");
    for (std::sregex_iterator at(source.begin(), source.end(), kNative), end; at != end; ++at)
      declared.insert("Java_com_kestrom_goalmere_" + owner + "_" + (*at)[1].str());
  }
  std::istringstream names(outputOf("nm -D --defined-only --format=just-symbols " JNI_LIBRARY));
  for (std::string name; names >> name;) exported.insert(name);
  // Comparing whole sets finds both a superfluous export and a missing one, which Java would
  // otherwise notice only when it calls the method.
  EXPECT_EQ(exported, declared) << "the library exports exactly the functions that the app declares";
  const std::string needs = outputOf("readelf --dynamic " JNI_LIBRARY);
  for (const char* desktop : {"httplib", "rsvg", "cairo", "glib", "secret", "fontconfig"})
    EXPECT_EQ(needs.find(desktop), needs.npos) << desktop;
#if !__has_feature(address_sanitizer)  // its reports name the files
  EXPECT_EQ(files::readPath(JNI_LIBRARY).value().find(SOURCE_FOLDER "/Classes"), std::string::npos)
      << "a path of this machine";
#endif
}

#else
TEST(JavaHost, TheGameRunsInsideAJavaProgram) { GTEST_SKIP() << "built without a Java development kit"; }
#endif

}  // namespace
