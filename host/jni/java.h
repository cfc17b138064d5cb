#pragma once
#include <jni.h>

#include <string>
#include <vector>

// Texts between Java and the game. Java's own UTF-8 form differs from the real one, so they go through UTF-16.
namespace java {

JNIEnv* environment();  // of the calling thread, which joins the virtual machine when it has to

std::string text(JNIEnv* env, jstring string);         // "" for null
jstring string(JNIEnv* env, const std::string& text);  // a local reference

}  // namespace java

// Texts as bytes. Nothing calls these:
std::string ConvertJByteaArrayToChars(JNIEnv* env, jbyteArray array);
std::vector<char> byteArrayToCharX(JNIEnv* env, jbyteArray array);
jbyteArray charXToByteArray(JNIEnv* env, const char* text);
