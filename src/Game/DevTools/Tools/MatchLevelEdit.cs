/*
 * Lets a developer lay tiles on a field by clicking, and saves their positions as a numbered
 * level. TileField holds the positions and the views of the tiles, and calls Changed after a tile
 * is added or removed, upon which the sheet renews its count. CreateLevelData reads the number and
 * the positions, checks both, and reports the outcome in a tip. The tiles stay on the field
 * afterwards.
 */
using System.Globalization;
using System.Numerics;
using LanternStreet.Core.MiniGames.Tiles;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Puzzle.Tiles;

namespace LanternStreet.Game.DevTools.Tools;

/// <summary>The level editor of the tile game. Each click lays a tile on top, and a button writes them to a new level file.</summary>
sealed class MatchLevelEdit : HeaderSheet
{
    const float PanelWidth = 1120;
    const double TipSeconds = 2;

    readonly GameStage game;
    readonly TileField field;
    readonly TextField lv = new() { Name = "tiles.level" };
    readonly Label count = new("", TextStyle.Body);

    public MatchLevelEdit(GameStage game)
        : base(null, game.Say("灵感纸条关卡", "靈感紙條關卡", "Levels of the tile game"), "", Theme.Info)
    {
        this.game = game;
        FixedWidth = PanelWidth;
        lv.Placeholder = game.Say("关卡序号", "關卡編號", "Level number");
        // Has to exist before the undo button, which binds RemoveLast to this very field, and
        // before the first ShowCount, which reads its positions.
        field = new TileField { Name = "tiles.field", Changed = ShowCount };
        var undoButton = new Button(game.Say("撤销", "復原", "Undo"))
        {
            Icon = "undo",
            Kind = ButtonKind.Secondary,
            AllowsRapidPresses = true,
            Pressed = field.RemoveLast,
        };
        var createButton = new Button(game.Say("生成关卡", "產生關卡", "Create level"))
        {
            Name = "tiles.create",
            Pressed = CreateLevelData,
        };
        Add(new FittedBox(field));
        Add(new Row(Gap.Block)
        {
            count.Grow(),
            undoButton,
            lv.FixedWidth(220),
            createButton,
        });
        ShowCount();
    }

    void ShowCount()
    {
        var format = game.Say("{0} 张，要能被 3 整除", "{0} 張，要能被 3 整除", "{0} tiles: it takes a multiple of 3");
        count.Text = string.Format(format, field.Positions.Count);
    }

    void CreateLevelData()
    {
        // The checks go from cheap to final, as TryWrite is the one that may leave a file behind.
        // NumberStyles.None admits digits alone: "12" passes, while an empty text, "-1", " 12" and
        // a number too large for an int do not.
        if (!int.TryParse(lv.Text, NumberStyles.None, CultureInfo.InvariantCulture, out var level))
            ShowTip(game.Say("未填写关卡序号！", "未填寫關卡編號！", "Enter the number of the level."));
        else if (!TileLayout.CanBeLevel(field.Positions.Count))
            ShowTip(count.Text);
        else if (!TileLayout.TryWrite(ContentFolder.PathOf(TileLayout.Folder), level, field.Positions))
            ShowTip(game.Say("已有此关卡配置！", "已有此關卡設定！", "This level exists already."));
        else
            ShowTip(TileLayout.FileNameOf(level));
    }

    void ShowTip(string text) => game.GlobalTip.showTips(text, TipSeconds);

    /// <summary>The field of the game. Tiles are laid on a grid of half their size.</summary>
    sealed class TileField : Node
    {
        const float Zoom = .75f;
        const float Step = TileLayout.TileSize / 2;
        const float Columns = 12;
        const float Rows = 7;

        /// <summary>
        /// Runs parallel to Children: the tile at an index here is the child at the same index.
        /// OnPress and RemoveLast change both before they call Changed. Anything else added as a
        /// child would make undo remove the wrong node.
        /// </summary>
        readonly List<Vector2> positions = [];

        /// <summary>The centres of the tiles, from the lowest to the highest.</summary>
        public IReadOnlyList<Vector2> Positions => positions;

        /// <summary>
        /// Not called when there is nothing to undo.
        /// </summary>
        public required Action Changed { get; init; }

        public TileField()
        {
            Width = Columns * TileLayout.TileSize * Zoom;
            Height = Rows * TileLayout.TileSize * Zoom;
            Touchable = true;
            AllowsRapidPresses = true;
        }

        public void RemoveLast()
        {
            if (positions.Count == 0) return;
            positions.RemoveAt(positions.Count - 1);
            Children[^1].Remove();
            Changed();
        }

        protected override void OnPress(Touch touch)
        {
            var position = new Vector2(Snap(touch.X, Width), Snap(touch.Y, Height));
            const float Side = TileLayout.TileSize * Zoom;
            // The count before the tile is added serves as its number, and its remainder picks the
            // type, so the types take turns. The tile must not be touchable, or it would catch the
            // next press meant for the field and nothing could be stacked on it. Positions are
            // centres in unzoomed units from the middle of the field, hence the zoom and the half
            // side taken off.
            Add(new TileView(new GameItem(positions.Count, positions.Count % GameItem.TypeCount))
            {
                Touchable = false,
                Pivot = default,
                Scale = Side / TileView.Size,
                X = Width / 2 + position.X * Zoom - Side / 2,
                Y = Height / 2 + position.Y * Zoom - Side / 2,
            });
            positions.Add(position);
            Changed();
        }

        protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Colors.Rgb(0x17494c), Corner.Card);

        /// <summary>The nearest place for a tile that lies wholly on the field, measured from its middle.</summary>
        static float Snap(float pointer, float length)
        {
            // Half a tile is kept free at the edge. Across, 12 tiles leave 6 - 0.5 = 5.5 tiles to
            // either side of the middle, and down, 7 leave 3. Both are whole numbers of half
            // tiles, so a clamped position is still on the grid: a press at the very left gives -6
            // and becomes -5.5.
            var limit = length / 2 / Zoom - TileLayout.TileSize / 2;
            return Math.Clamp(MathF.Round((pointer - length / 2) / Zoom / Step) * Step, -limit, limit);
        }
    }
}
