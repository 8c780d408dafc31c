using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>Explains with pictures what is special about a field: its pieces and blocks, and how its tray works.</summary>
sealed class FieldGuide : Grid
{
    const float PictureSize = 60;
    const float IconSize = 40;

    readonly GameStage game;

    FieldGuide(GameStage game, int columns) : base(columns, Gap.Tight)
    {
        this.game = game;
        Visible = false;
    }

    /// <summary>How to reach a target.</summary>
    public static int TipOn(TargetType target) => Txt.TargetTips[Math.Max(0, target - TargetType.Tea)];

    /// <summary>Explains what is special beside the targets: time bombs, and how the tray works.</summary>
    public static FieldGuide ForStart(GameStage game, LevelManager level, Match3Sprites sprites)
    {
        var guide = new FieldGuide(game, columns: 1);
        guide.AddPieces(level.Field.AllSquares.Where(square => square.Item?.CurrentType == ItemsTypes.TimeBomb), sprites);
        guide.AddTray(level);
        return guide;
    }

    /// <summary>Explains all that is special on the field now.</summary>
    public static FieldGuide ForField(GameStage game, LevelManager level, Match3Sprites sprites)
    {
        var guide = new FieldGuide(game, columns: 2);
        var squares = level.Field.AllSquares;
        guide.AddPieces(squares, sprites);
        foreach (var square in squares.DistinctBy(square => square.Block))
            guide.Add(TipOn(square.Block), PieceDrawing.PathOf(square.Block, square.BlockLayers));
        if (squares.Any(square => square.SugarLayers > 0)) guide.Add(TipOn(TargetType.Sugar), "match3/sugar1");
        if (squares.Any(square => square.HasJelly)) guide.Add(TipOn(TargetType.Honey), "match3/honey");
        guide.AddTray(level);
        return guide.WithSurface(Surfaces.Warm, Gap.Block);
    }

    static int TipOn(ItemsTypes piece) => piece switch
    {
        ItemsTypes.HORIZONTAL_STRIPED or ItemsTypes.VERTICAL_STRIPED => Txt.Stripes,
        ItemsTypes.PACKAGE => Txt.Package,
        ItemsTypes.MARMALADE => Txt.Bear,
        ItemsTypes.MULTICOLOR => Txt.Rainbow,
        ItemsTypes.INGREDIENT => TipOn(TargetType.Order),
        ItemsTypes.SPIRAL => TipOn(TargetType.Coil),
        ItemsTypes.TimeBomb => Txt.TimeBomb,
        _ => 0,
    };

    static int TipOn(SquareTypes block) => block switch
    {
        SquareTypes.WireBlock => TipOn(TargetType.Cage),
        SquareTypes.SolidBlock => TipOn(TargetType.Crate),
        SquareTypes.ThrivingBlock => TipOn(TargetType.Syrup),
        SquareTypes.ChocoSpread => Txt.SyrupPot,
        SquareTypes.BigBlock => TipOn(TargetType.Steamer),
        SquareTypes.Marshmello => TipOn(TargetType.Marshmallow),
        SquareTypes.UndestrBlock => Txt.Stove,
        _ => 0,
    };

    void AddPieces(IEnumerable<Square> squares, Match3Sprites sprites)
    {
        foreach (var item in squares.Select(square => square.Item).OfType<FieldItem>().DistinctBy(item => TipOn(item.CurrentType)))
            Add(TipOn(item.CurrentType), new FittedBox(new PieceView(sprites, item, Match3FieldView.MaxCellSize) { IsScenery = true }));
    }

    void AddTray(LevelManager level)
    {
        var squares = level.Field.Squares;
        if (level.LevelData.NotFinishUntilMoveOut) Add(Txt.PlayOn, Mark("star"));
        if (level.FieldData.ScrollLevel) Add(Txt.RowsBelow, Mark("up"));
        if (squares.Any(square => square.Direction != (1, 0))) Add(Txt.Flow, Mark("right"));
        if (level.Field.Teleports.Count > 0)
            Add(Txt.Teleports, new FittedBox(new TeleportView(0, default, (1, 0), PictureSize, isExit: false)));
        if (squares.Any(square => square.HasSeparatorRight || square.HasSeparatorBelow))
            Add(Txt.Separators, new Column { Surface = DrawSeparator });

        static Icon Mark(string icon) => new(icon, IconSize, Theme.Gold);

        static void DrawSeparator(SKCanvas canvas, Element element) =>
            SeparatorsView.DrawCane(canvas, new SKPoint(element.Width / 2, Gap.Inner), new SKPoint(element.Width / 2, element.Height - Gap.Inner));
    }

    void Add(int tip, string? picturePath)
    {
        if (picturePath != null) Add(tip, new Picture(picturePath, PictureSize, PictureSize));
    }

    /// <param name="tip">A text id. 0 adds nothing.</param>
    void Add(int tip, Element picture)
    {
        if (tip == 0) return;
        Visible = true;
        var tile = new Column { picture.AlignSelf(Alignment.Center).Grow() }.FixedWidth(PictureSize).FixedHeight(PictureSize);
        tile.Surface = (canvas, element) => canvas.Box(0, 0, element.Width, element.Height, CellsView.DarkCell, Corner.Picture);
        Add(new Row(Gap.Block) { tile, new Label(game.Text(tip), TextStyle.Body).Grow() });
    }

    static class Txt
    {
        public const int TimeBomb = 776030;
        public const int RowsBelow = 776034;
        public const int Teleports = 776035;
        public const int Separators = 776036;
        public const int Flow = 776038;
        public const int Stripes = 776051;
        public const int Package = 776052;
        public const int Bear = 776053;
        public const int Rainbow = 776054;
        public const int Stove = 776055;
        public const int SyrupPot = 776056;
        public const int PlayOn = 779800;

        /// <summary>How to reach a target: the first for pieces, then in the order of <see cref="TargetType"/>.</summary>
        public static readonly TextRange TargetTips = new(776040, 11);
    }
}
