# What the program knows about its own build: the text BuildInfo and the settings Storage_Commit_Hash.
# The build runs this file as a script each time; the two change with the commit.

set(build_info_dir ${CMAKE_BINARY_DIR}/build_info)

if(CMAKE_SCRIPT_MODE_FILE)
	set(git git -C ${CMAKE_CURRENT_LIST_DIR})
	execute_process(COMMAND ${git} rev-parse --short HEAD OUTPUT_VARIABLE hash OUTPUT_STRIP_TRAILING_WHITESPACE ERROR_QUIET)
	execute_process(COMMAND ${git} log -1 --date=format:%F\ %T --format=%cd
		OUTPUT_VARIABLE date OUTPUT_STRIP_TRAILING_WHITESPACE ERROR_QUIET)
	if(NOT number)
		execute_process(COMMAND ${git} rev-list --count HEAD
			OUTPUT_VARIABLE number OUTPUT_STRIP_TRAILING_WHITESPACE ERROR_QUIET)
	endif()
	if(NOT number)
		set(number 1) # Sources without their history.
	endif()
	file(CONFIGURE OUTPUT ${build_info_dir}/BuildInfo.txt CONTENT "[BuildInfo]
AppVersion: ${version}
BuildNumber: ${number}
BuildDate: ${date}
IsRetail: ${retail}
IsEngineDevelopment: False
CompanyName: Quillmere
ProductName: Quillmere
BundleIdentifier: ${package}
")
	file(CONFIGURE OUTPUT ${build_info_dir}/Storage_Commit_Hash.json CONTENT "{\"gitCommitHash\": \"${hash}\"}\n")
	return()
endif()

set(retail False)
if(CMAKE_BUILD_TYPE STREQUAL Release)
	set(retail True)
endif()
add_custom_target(build_info
	COMMAND ${CMAKE_COMMAND} -Dversion=${PROJECT_VERSION} -Dnumber=${BUILD_NUMBER} -Dpackage=${PACKAGE_NAME}
		-Dretail=${retail} -P ${CMAKE_CURRENT_LIST_FILE}
	BYPRODUCTS ${build_info_dir}/BuildInfo.txt ${build_info_dir}/Storage_Commit_Hash.json VERBATIM)

file(GENERATE OUTPUT ${build_info_dir}/build_info.qrc CONTENT "<RCC><qresource prefix=\"/\">
<file alias=\"texts/BuildInfo.txt\">BuildInfo.txt</file>
<file alias=\"settings/Storage_Commit_Hash.json\">Storage_Commit_Hash.json</file>
</qresource></RCC>
")
add_custom_command(OUTPUT ${build_info_dir}/build_info.cpp
	COMMAND Qt6::rcc --name build_info -o ${build_info_dir}/build_info.cpp ${build_info_dir}/build_info.qrc
	DEPENDS ${build_info_dir}/build_info.qrc ${build_info_dir}/BuildInfo.txt ${build_info_dir}/Storage_Commit_Hash.json VERBATIM)
target_sources(resources PRIVATE ${build_info_dir}/build_info.cpp)
