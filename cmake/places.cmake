# The places of the stories and the things in them. Each place is drawn once; every book then gets it at its own hour.

set(places ${content_dir}/places)
set(drawn ${CMAKE_BINARY_DIR}/places)
# With shore.py, because reef.py uses its picture.
set(draw ${places}/build ${places}/view.py ${places}/scenery.py ${places}/shore.py ${content_dir}/pen.py)

file(STRINGS ${places}/backgrounds.txt lines REGEX "^[^#]")
foreach(line ${lines})
	string(REPLACE " " ";" parts ${line})
	list(GET parts 0 book)
	list(GET parts 1 place)
	list(GET parts 2 hour)
	if(NOT place IN_LIST drawn_places)
		list(APPEND drawn_places ${place})
		add_custom_command(OUTPUT ${drawn}/${place}.drawn
			COMMAND ${places}/build place ${place} ${drawn}/${place}
			COMMAND ${CMAKE_COMMAND} -E touch ${drawn}/${place}.drawn
			DEPENDS ${draw} ${places}/${place}.py VERBATIM)
	endif()
	set(bundle ${pictures_dir}/${book}/backgrounds/${place})
	list(APPEND pictures ${bundle}/${place}.asset)
	add_custom_command(OUTPUT ${bundle}/${place}.asset
		COMMAND ${places}/build views ${place} ${hour} ${drawn}/${place} ${bundle}
		DEPENDS ${drawn}/${place}.drawn ${places}/hours.py VERBATIM)
endforeach()

find_in_chapters(showItems things)
foreach(thing ${things})
	string(REGEX REPLACE "(.+)/(.+)" "${pictures_dir}/\\1/items/\\2.hd" bundle ${thing})
	cmake_path(GET thing FILENAME item)
	list(APPEND pictures ${bundle}/${item}.asset)
	add_custom_command(OUTPUT ${bundle}/${item}.asset
		COMMAND ${places}/build item ${item} ${bundle}
		DEPENDS ${draw} ${places}/items.py ${CMAKE_SOURCE_DIR}/resources/pictures/splash/waltz.svg VERBATIM)
endforeach()

set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${places}/backgrounds.txt)
