# What ships inside the program: everything below resources/, reachable as ":/<folder>/<file>".
# The views become the QML module Game; drawings (.svg) are turned into pictures (.png).

set(resource_dir ${CMAKE_SOURCE_DIR}/resources)
set(generated_dir ${CMAKE_BINARY_DIR}/resources)

find_program(RSVG_CONVERT rsvg-convert REQUIRED)

file(GLOB_RECURSE resource_files RELATIVE ${resource_dir} CONFIGURE_DEPENDS ${resource_dir}/*)
list(SORT resource_files)

set(qmldir "module Game\n")
set(qrc "<RCC><qresource prefix=\"/\">\n")
set(inputs "")
foreach(file ${resource_files})
	set(source ${resource_dir}/${file})
	set(alias ${file})
	if(file MATCHES "\\.svg$")
		string(REGEX REPLACE "svg$" "png" alias ${file})
		set(source ${generated_dir}/${alias})
		add_custom_command(OUTPUT ${source}
			COMMAND ${CMAKE_SOURCE_DIR}/cmake/draw.py ${resource_dir}/${file} ${source}
			DEPENDS ${resource_dir}/${file} ${CMAKE_SOURCE_DIR}/cmake/draw.py)
	elseif(file MATCHES "^views/.*\\.qml$")
		string(REGEX REPLACE "^views/" "" alias ${file})
		get_filename_component(name ${file} NAME_WE)
		file(STRINGS ${source} singleton REGEX "^pragma Singleton")
		if(singleton)
			string(APPEND qmldir "singleton ")
		endif()
		string(APPEND qmldir "${name} 1.0 ${alias}\n")
		set(alias Game/${alias})
	endif()
	string(APPEND qrc "<file alias=\"${alias}\">${source}</file>\n")
	list(APPEND inputs ${source})
endforeach()
string(APPEND qrc "<file alias=\"Game/qmldir\">${generated_dir}/qmldir</file>\n</qresource></RCC>\n")
file(GENERATE OUTPUT ${generated_dir}/qmldir CONTENT "${qmldir}")
file(GENERATE OUTPUT ${generated_dir}/resources.qrc CONTENT "${qrc}")

add_custom_command(OUTPUT ${generated_dir}/resources.cpp
	COMMAND Qt6::rcc --name game -o ${generated_dir}/resources.cpp ${generated_dir}/resources.qrc
	DEPENDS ${generated_dir}/resources.qrc ${generated_dir}/qmldir ${inputs})
add_library(resources OBJECT ${generated_dir}/resources.cpp)
target_link_libraries(resources PRIVATE Qt6::Core)
