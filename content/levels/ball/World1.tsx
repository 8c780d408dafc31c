<?xml version="1.0" encoding="UTF-8"?>
<tileset version="1.8" tiledversion="1.8.2" name="World1" tilewidth="64" tileheight="64" tilecount="72" columns="12">
 <image source="World1.png" width="768" height="384"/>
</tileset>
