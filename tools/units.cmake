# The compiler spends most of its time on headers and their templates, again for each source file. So the headers that
# nearly all screens need are precompiled, and the files of one folder are compiled as one unit. Names in unnamed
# namespaces must therefore differ within a folder.

set(library_headers
    <algorithm> <array> <cmath> <functional> <map> <memory> <optional> <set> <span> <string> <string_view>
    <unordered_map> <variant> <vector> <json/json.h>)
set(stable_headers ${library_headers}
    <engine/draw/armature.h> <engine/draw/label.h> <engine/scene/actions.h> <engine/ui/layout.h> <engine/ui/rows.h>
    <Base/Texts.h> <Control/GmControl.h> <Net/Pending.h> <Util/Team/UserData.h>
    <Scenes/Common/Pages/SubLayer.h> <Scenes/Common/Pops/Pop.h>)

# Replaces the sources of a target by one unit for each folder. CMake's own unity build includes them by absolute paths,
# so that checkouts could not share the compiler's cache.
function(unite_by_folder target)
  if(NOT JOIN)
    return()
  endif()
  get_target_property(sources ${target} SOURCES)
  foreach(source IN LISTS sources)
    get_source_file_property(definitions ${source} COMPILE_DEFINITIONS)
    if(definitions)  # has its own definitions, so it is compiled alone
      list(APPEND units ${source})
      continue()
    endif()
    cmake_path(RELATIVE_PATH source BASE_DIRECTORY ${CMAKE_SOURCE_DIR})
    cmake_path(GET source PARENT_PATH folder)
    list(APPEND units ${CMAKE_BINARY_DIR}/units/${folder}.cpp)
    string(APPEND ${CMAKE_BINARY_DIR}/units/${folder}.cpp "#include \"${source}\"\n")
  endforeach()
  list(REMOVE_DUPLICATES units)
  foreach(unit IN LISTS units)
    if(DEFINED ${unit})
      file(CONFIGURE OUTPUT ${unit} CONTENT "${${unit}}" @ONLY)
    endif()
  endforeach()
  set_target_properties(${target} PROPERTIES SOURCES "${units}")
endfunction()

# Makes a library of all sources below some folders. New files are found automatically.
function(add_folder name)
  file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${ARGN})
  add_library(${name} OBJECT ${sources})
  target_link_libraries(${name} PUBLIC options)
endfunction()
