/*
 * Turns a level saved as XML text into a BallLevel, or throws a BallLevelException that names the
 * file and, for faults in the text, the line. Load reads the text and hands it to Parse, which
 * checks the map element, walks its descendants once and then checks what was gathered. The local
 * functions of Parse share the list of placed tiles and the height, so the size has to be checked
 * before the walk. Layer cells and objects both end in Add, where y grows upwards from
 * BallLevel.BottomRow.
 */
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace LanternStreet.Core.MiniGames.Ball;

/// <summary>
/// Reads levels that the map editor Tiled has saved. Of such a file it uses the size, two layers and the tile objects. It never
/// opens another file that is named inside.
/// </summary>
public static class LevelLoader
{
    public const string Folder = "levels/ball";

    const int MaxTiles = 20_000;
    const string Orthogonal = "orthogonal";

    /// <summary>The layers that are read. Others are for notes.</summary>
    static readonly string[] LayerNames = ["Tile Layer 1", "Tile Layer 2"];

    public static string FileNameOf(int level) => $"Level{level}.tmx";

    /// <summary>Loads a level from the folder <see cref="Folder"/> of the content.</summary>
    /// <exception cref="BallLevelException">The file is missing or cannot be used.</exception>
    public static BallLevel Load(string folder, int level)
    {
        var fileName = FileNameOf(level);
        try
        {
            return Parse(fileName, File.ReadAllText(Path.Combine(folder, fileName)));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new BallLevelException(fileName, 0, Txt.CannotRead);
        }
    }

    /// <exception cref="BallLevelException">The text is no level.</exception>
    public static BallLevel Parse(string fileName, string text)
    {
        var map = ParseXml(fileName, text);
        // Number gives 0 for a missing or unreadable attribute, so the check for less than 1
        // covers that too.
        var width = Number(map, "width");
        var height = Number(map, "height");
        if (map.Name != "map" || width < 1 || height < 1 || (string?)map.Attribute("orientation") is { } form && form != Orthogonal)
            throw Error(map, Txt.IsNoMap);
        if (Number(map, "infinite") == 1) throw Error(map, Txt.IsInfinite);
        // The product is taken as long because two large int values could wrap round: 65536 *
        // 65536 would become 0 and pass. A map of 200 by 100 is just allowed.
        if ((long)width * height > MaxTiles) throw Error(map, Txt.IsTooLarge, MaxTiles);

        var placed = new List<PlacedTile>();
        // Descendants also reaches layers and objects inside groups, in document order, which
        // becomes the order of the placed tiles. Two tiles on one cell are both kept.
        foreach (var element in map.Descendants())
        {
            if (element.Name == "layer" && LayerNames.Contains((string?)element.Attribute("name"))) AddLayer(element);
            else if (element.Name == "object" && element.Attribute("gid") != null) AddObject(element);
        }
        if (placed.Count(tile => tile.Kind == BallTile.PlayGenerator) != 1) throw Error(map, Txt.NeedsOneStart);
        if (!placed.Exists(tile => tile.Kind == BallTile.WinFlag)) throw Error(map, Txt.NeedsFlag);
        return new BallLevel(width, height, placed);

        void AddLayer(XElement layer)
        {
            var data = layer.Element("data");
            if (data == null || (string?)data.Attribute("encoding") != "csv") throw Error(layer, Txt.IsNoCsv);
            // Trim drops the line breaks next to the tags, which would otherwise count as rows.
            var rows = data.Value.Trim().Split('\n');
            if (rows.Length != height) throw Error(data, Txt.IsNoMap);
            var firstLine = LineOf(data) + data.Value.TakeWhile(char.IsWhiteSpace).Count(character => character == '\n');
            foreach (var (row, fields) in rows.Index())
            {
                foreach (var (column, field) in fields.Split(',').Index())
                {
                    // A row that ends in a comma yields an empty last field, which fails to parse
                    // and is skipped. Row 0 is the top one, so y falls as row rises.
                    if (uint.TryParse(field, CultureInfo.InvariantCulture, out var gid))
                        Add(column, TopRow() - row, gid, firstLine + row);
                }
            }
        }

        // The editor saves objects in pixels from the top, with their size. Without a size, they stand in tiles from the bottom.
        void AddObject(XElement thing)
        {
            if (!uint.TryParse((string?)thing.Attribute("gid"), CultureInfo.InvariantCulture, out var gid))
                throw Error(thing, Txt.IsNoMap);
            var (x, y) = (Number(thing, "x"), Number(thing, "y"));
            if (thing.Attribute("width") == null)
            {
                Add(x, y, gid, LineOf(thing));
                return;
            }
            // Math.Max keeps a missing tile size from dividing by zero.
            var column = (int)Math.Round((double)x / Math.Max(1, Number(map, "tilewidth")));
            var rowsAbove = (int)Math.Round((double)y / Math.Max(1, Number(map, "tileheight")));
            // The y of a tile object is its lower edge. With tiles 32 high, y = 64 gives 2 rows,
            // and the object stands in the second row, TopRow() - 1.
            Add(column, TopRow() + 1 - rowsAbove, gid, LineOf(thing));
        }

        void Add(int x, int y, uint gid, int line)
        {
            // Compared before the cast, as a gid with its highest bit set would turn negative as
            // an int.
            var kind = gid > BallTiles.Count ? null : BallTiles.KindOf((int)gid);
            // The editor marks mirrored and turned tiles with the highest bits.
            var fault = gid >> 28 == 0 ? Txt.UnknownTile : Txt.TurnedTile;
            // Column and row are reported from 1, the row counted from the top.
            if (kind == null) throw new BallLevelException(fileName, line, fault, x + 1, TopRow() - y + 1);
            if (kind != BallTile.Empty) placed.Add(new PlacedTile(x, y, (int)gid));
        }

        int TopRow() => BallLevel.BottomRow + height - 1;

        BallLevelException Error(XElement place, int textId, params object[] values) =>
            new(fileName, LineOf(place), textId, values);
    }

    static XElement ParseXml(string fileName, string text)
    {
        // A document type declaration raises an XmlException here, which is reported as IsNoMap.
        var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null };
        try
        {
            using var reader = XmlReader.Create(new StringReader(text), settings);
            return XElement.Load(reader, LoadOptions.SetLineInfo);
        }
        catch (XmlException error)
        {
            throw new BallLevelException(fileName, error.LineNumber, Txt.IsNoMap);
        }
    }

    static int LineOf(XElement element) => ((IXmlLineInfo)element).LineNumber;

    /// <summary>The whole part of an attribute's number, or 0.</summary>
    static int Number(XElement element, string attribute) =>
        double.TryParse((string?)element.Attribute(attribute), CultureInfo.InvariantCulture, out var value) ? (int)value : 0;

    static class Txt
    {
        public const int CannotRead = 778520;
        /// <summary>
        /// Shared by several faults: broken XML, a wrong root, size or orientation, a wrong number
        /// of rows, and an object whose gid is no number.
        /// </summary>
        public const int IsNoMap = 778521;
        public const int IsInfinite = 778522;
        public const int IsTooLarge = 778523;
        public const int IsNoCsv = 778524;
        public const int NeedsOneStart = 778525;
        public const int NeedsFlag = 778526;
        public const int UnknownTile = 778527;
        public const int TurnedTile = 778528;
    }
}
