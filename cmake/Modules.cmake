# The modules of the house, top to bottom. A module may use only what stands above it.
set(MODULES
    platform l10n shell lumo_theme widgets account notifications my_device settings devices
    connection code_dazozev session sign_in home main_window app)

# Files that were added since the last time get their meta-objects only when the generator runs again, which CMake
# doesn't see to.
function(refresh_meta_objects target)
    if(NOT "${ARGN}" STREQUAL "${${target}_KNOWN_SOURCES}")
        file(REMOVE ${CMAKE_CURRENT_BINARY_DIR}/${target}_autogen/timestamp)
        set(${target}_KNOWN_SOURCES "${ARGN}" CACHE INTERNAL "")
    endif()
endfunction()

# Qt's headers and those that are named besides, read once for all targets that use them: they are most of what a file's
# compilation costs.
function(add_headers name libraries)
    set(source ${CMAKE_CURRENT_BINARY_DIR}/${name}.cpp)
    file(CONFIGURE OUTPUT ${source} CONTENT "// A library needs a source file.\n")
    add_library(${name} STATIC ${source})
    set_target_properties(${name} PROPERTIES AUTOMOC OFF POSITION_INDEPENDENT_CODE ON)
    target_link_libraries(${name} PRIVATE ${libraries})
    target_precompile_headers(${name} PRIVATE
        <functional> <memory> <optional>
        <QHash> <QObject> <QPointer> <QTimer> <QVariant>
        <QQmlEngine> <QQuickItem> <QQuickWindow>
        ${ARGN})
    if(CMAKE_CXX_COMPILER_ID STREQUAL "Clang")
        # Else every clean build has other headers, and the compiler cache never finds anything again.
        target_compile_options(${name} PRIVATE "SHELL:-Xclang -fno-pch-timestamp")
    endif()
endfunction()

function(use_common_headers)
    foreach(target ${ARGN})
        target_precompile_headers(${target} REUSE_FROM common_headers)
    endforeach()
endfunction()

# ostrane_module(devices URI Ostrane.Devices USES widgets account [LIBRARIES Qt6::Svg] [RESOURCES ...])
# makes the library `devices` and its QML module from every source file of the current folder.
# What a module uses, its own users get too. EXTENDS names the QML modules whose C++ types it derives types of its own from.
function(ostrane_module name)
    cmake_parse_arguments(MODULE "" "URI" "USES;EXTENDS;LIBRARIES;RESOURCES;SOURCES" ${ARGN})

    list(FIND MODULES ${name} own_place)
    if(own_place EQUAL -1)
        message(FATAL_ERROR "The house has no module called ${name}")
    endif()
    foreach(used ${MODULE_USES})
        list(FIND MODULES ${used} place)
        if(place EQUAL -1 OR NOT place LESS own_place)
            message(FATAL_ERROR "${name} uses ${used}, which doesn't stand above it")
        endif()
    endforeach()

    file(GLOB_RECURSE sources CONFIGURE_DEPENDS RELATIVE ${CMAKE_CURRENT_SOURCE_DIR} *.cpp *.h)
    file(GLOB_RECURSE qml CONFIGURE_DEPENDS RELATIVE ${CMAKE_CURRENT_SOURCE_DIR} *.qml)
    foreach(file ${qml})
        get_filename_component(type ${file} NAME_WE)
        set_source_files_properties(${file} PROPERTIES QT_RESOURCE_ALIAS ${type}.qml)
        file(STRINGS ${file} singleton REGEX "^pragma Singleton" LIMIT_COUNT 1)
        if(singleton)
            set_source_files_properties(${file} PROPERTIES QT_QML_SINGLETON_TYPE TRUE)
        endif()
    endforeach()

    qt_add_library(${name} STATIC)
    string(REPLACE "." "/" module_path ${MODULE_URI})
    qt_add_qml_module(${name}
        URI ${MODULE_URI}
        VERSION 1.0
        OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/qml/${module_path}
        RESOURCE_PREFIX /
        DEPENDENCIES QtQuick ${MODULE_EXTENDS}
        SOURCES ${sources} ${MODULE_SOURCES}
        QML_FILES ${qml}
        RESOURCES ${MODULE_RESOURCES})
    # The C++ code that Qt 6.4 can make of bindings misreads enumerations inside of value types.
    set_target_properties(${name} PROPERTIES QT_QMLCACHEGEN_ARGUMENTS --only-bytecode)
    refresh_meta_objects(${name} ${sources})
    use_common_headers(${name} ${name}plugin)
    # The generated type registration includes each header by its bare name.
    get_target_property(files ${name} SOURCES)
    set(folders ${CMAKE_CURRENT_SOURCE_DIR})
    foreach(file ${sources})
        get_filename_component(folder ${CMAKE_CURRENT_SOURCE_DIR}/${file} DIRECTORY)
        list(APPEND folders ${folder})
    endforeach()
    list(REMOVE_DUPLICATES folders)
    target_include_directories(${name} PUBLIC ${CMAKE_SOURCE_DIR}/src PRIVATE ${folders})
    target_link_libraries(${name} PUBLIC Qt6::Core Qt6::Gui Qt6::Qml Qt6::Quick ${MODULE_LIBRARIES})
    foreach(used ${MODULE_USES})
        target_link_libraries(${name} PUBLIC ${used} ${used}plugin)
    endforeach()

    # Qt's helper targets hold nothing for moc.
    get_property(targets DIRECTORY PROPERTY BUILDSYSTEM_TARGETS)
    foreach(target ${targets})
        if(target MATCHES "_qmlcache$|_resources_[0-9]+$|plugin_init$")
            set_target_properties(${target} PROPERTIES AUTOMOC OFF)
        endif()
    endforeach()
    # The bytecode of all QML files compiles at once.
    get_target_property(files ${name} SOURCES)
    list(FILTER files INCLUDE REGEX "/qmlcache/.*_qml\\.cpp$")
    set_source_files_properties(${files} PROPERTIES UNITY_GROUP bytecode)
    set_target_properties(${name} PROPERTIES UNITY_BUILD ON UNITY_BUILD_MODE GROUP)
endfunction()
