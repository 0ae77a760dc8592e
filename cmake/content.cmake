# The sample content: drawings become pictures, and all is packed into bundles below build/content. What the program
# itself needs of it joins its resources. content/README.md describes both sides.

set(content_version 2) # The back end names it to the game; a new number sends the game to a new folder.
set(content_dir ${CMAKE_SOURCE_DIR}/content)
set(content_out ${CMAKE_BINARY_DIR}/content)
set(pictures_dir ${CMAKE_BINARY_DIR}/pictures)

# [^.] leaves out what editors keep beside an open file.
file(GLOB_RECURSE content_files CONFIGURE_DEPENDS ${content_dir}/[^.]*)
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${content_dir}/drawings/pictures.txt
	${content_dir}/bundles/available_languages/available_languages.json)

file(READ ${content_dir}/bundles/available_languages/available_languages.json available_languages)
string(REGEX MATCHALL "\"[a-z-]+\"" languages ${available_languages})
list(REMOVE_ITEM languages "\"languages\"")
string(REPLACE "\"" "" languages "${languages}")

set(pictures "")
file(GLOB drawings CONFIGURE_DEPENDS ${content_dir}/drawings/*.svg)
file(STRINGS ${content_dir}/drawings/pictures.txt lines REGEX "^[^#]")
foreach(line ${lines})
	string(REPLACE " " ";" parts ${line})
	list(GET parts 0 drawing)
	foreach(language ${languages})
		list(GET parts 1 picture)
		string(REPLACE "{language}" ${language} picture ${pictures_dir}/${picture})
		if(NOT picture IN_LIST pictures)
			list(APPEND pictures ${picture})
			add_custom_command(OUTPUT ${picture}
				COMMAND ${RSVG_CONVERT} -l ${language} ${content_dir}/drawings/${drawing} -o ${picture}
				DEPENDS ${drawings} VERBATIM)
		endif()
	endforeach()
endforeach()

file(GLOB manifests CONFIGURE_DEPENDS ${content_dir}/bundles/lobby_book_lists/*/*_manifest_*.json)
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${manifests})

# What the chapters' manifests list in a field, each as SERIES/NAME.
function(find_in_chapters field result)
	set(all "")
	foreach(file ${manifests})
		file(READ ${file} manifest)
		string(JSON series GET ${manifest} bookId)
		string(JSON names GET ${manifest} ${field})
		string(REGEX MATCHALL "[A-Za-z0-9_]+" names ${names})
		list(TRANSFORM names PREPEND ${series}/)
		list(APPEND all ${names})
	endforeach()
	list(REMOVE_DUPLICATES all)
	set(${result} ${all} PARENT_SCOPE)
endfunction()

include(cmake/music.cmake)
include(cmake/people.cmake) # Whoever speaks in the stories, and what the player can wear.
include(cmake/places.cmake) # Backgrounds and things of the stories.
include(cmake/covers.cmake) # The books' pictures in the lobby, made of people and places.
include(cmake/events.cmake) # Pictures of the events and the daily rewards.
include(cmake/creatures.cmake) # Animated creatures in the windows.

# A target of their own, so that drawing doesn't wait for the program that packs the pictures.
add_custom_target(drawn_pictures DEPENDS ${pictures} ${welcome}.cpp ${events}.cpp ${creatures}.cpp)

add_executable(pack tools/pack.cpp)
target_link_libraries(pack PRIVATE platform)

# A file that is removed, renamed or copied from elsewhere isn't newer than the last build. This list of all files then
# is, so the content is packed again.
file(GENERATE OUTPUT ${content_out}.txt CONTENT "${content_files}")
add_custom_command(OUTPUT ${content_out}/program.cpp
	COMMAND pack ${content_dir} ${pictures_dir} ${content_out} ${content_version}
	COMMAND ${CMAKE_COMMAND} -E chdir ${content_out}/program $<TARGET_FILE:Qt6::rcc> --project -o ../program.qrc
	COMMAND ${CMAKE_COMMAND} -E rename ${content_out}/program.qrc ${content_out}/program/program.qrc
	COMMAND Qt6::rcc --name content -o ${content_out}/program.cpp ${content_out}/program/program.qrc
	DEPENDS pack ${content_out}.txt ${content_files} ${pictures} VERBATIM)
target_sources(resources PRIVATE ${content_out}/program.cpp)
