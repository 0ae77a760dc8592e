# What ships inside the program: everything below resources/, reachable as ":/<folder>/<file>".
# The views become the QML module Game, compiled ahead; drawings (.svg) are turned into pictures (.png).

set(resource_dir ${CMAKE_SOURCE_DIR}/resources)
set(generated_dir ${CMAKE_BINARY_DIR}/resources)

find_program(RSVG_CONVERT rsvg-convert REQUIRED)

file(GLOB_RECURSE resource_files RELATIVE ${resource_dir} CONFIGURE_DEPENDS ${resource_dir}/*)
list(SORT resource_files)

set(qmldir "module Game\n")
set(qrc "<RCC><qresource prefix=\"/\">\n")
set(inputs "")
set(compiled_views "")
set(view_list "")
foreach(file ${resource_files})
	set(source ${resource_dir}/${file})
	set(alias ${file})
	if(file MATCHES "\\.svg$")
		string(REGEX REPLACE "svg$" "png" alias ${file})
		set(source ${generated_dir}/${alias})
		add_custom_command(OUTPUT ${source}
			COMMAND ${CMAKE_SOURCE_DIR}/cmake/draw.py ${resource_dir}/${file} ${source}
			DEPENDS ${resource_dir}/${file} ${CMAKE_SOURCE_DIR}/cmake/draw.py VERBATIM)
	elseif(file MATCHES "^views/.*\\.qml$")
		string(REGEX REPLACE "^views/" "" alias ${file})
		get_filename_component(name ${file} NAME_WE)
		file(STRINGS ${source} singleton REGEX "^pragma Singleton")
		if(singleton)
			string(APPEND qmldir "singleton ")
		endif()
		string(APPEND qmldir "${name} 1.0 ${alias}\n")
		set(alias Game/${alias})
		set(compiled ${generated_dir}/compiled/${name}.cpp)
		add_custom_command(OUTPUT ${compiled}
			COMMAND Qt6::qmlcachegen --bare --only-bytecode --resource-path /${alias} -o ${compiled} ${source}
			DEPENDS ${source} VERBATIM)
		get_filename_component(area ${source} DIRECTORY)
		get_filename_component(area ${area} NAME)
		set_source_files_properties(${compiled} PROPERTIES UNITY_GROUP ${area})
		list(APPEND compiled_views ${compiled})
		string(APPEND view_list "/${alias}\n")
	endif()
	string(APPEND qrc "<file alias=\"${alias}\">${source}</file>\n")
	list(APPEND inputs ${source})
endforeach()
string(APPEND qrc "<file alias=\"Game/qmldir\">qmldir</file>\n</qresource></RCC>\n")
string(REPLACE "&" "&amp;" qrc "${qrc}") # The path of the project may contain an &.
file(GENERATE OUTPUT ${generated_dir}/qmldir CONTENT "${qmldir}")
file(GENERATE OUTPUT ${generated_dir}/resources.qrc CONTENT "${qrc}")

add_custom_command(OUTPUT ${generated_dir}/resources.cpp
	COMMAND Qt6::rcc --name game -o ${generated_dir}/resources.cpp ${generated_dir}/resources.qrc
	DEPENDS ${generated_dir}/resources.qrc ${generated_dir}/qmldir ${inputs} VERBATIM)

# Without this, each view would be compiled when the player opens it for the first time.
set(known_views ${generated_dir}/compiled/qmlcache_loader.cpp)
file(GENERATE OUTPUT ${generated_dir}/compiled/views.txt CONTENT "${view_list}")
add_custom_command(OUTPUT ${known_views}
	COMMAND Qt6::qmlcachegen --resource-name views -o ${known_views} @${generated_dir}/compiled/views.txt
	DEPENDS ${generated_dir}/compiled/views.txt VERBATIM)

add_library(resources OBJECT ${generated_dir}/resources.cpp ${known_views} ${compiled_views})
# The views of a folder are compiled together: their headers take longer than they do.
set_target_properties(resources PROPERTIES UNITY_BUILD ON UNITY_BUILD_MODE GROUP)
target_link_libraries(resources PRIVATE Qt6::Qml)
