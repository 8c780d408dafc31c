namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>A tool of the star game. One use costs a diamond or a sponsor's clip.</summary>
/// <param name="textIndex">Its index in each range of <see cref="Txt"/>.</param>
public sealed class StarTool(int textIndex, ClipReward reward, string icon, SKColor color)
{
    /// <summary>The rocket, which pops a whole column.</summary>
    public static readonly StarTool Column = new(0, ClipReward.StarColumn, "rocket", Theme.Main);

    /// <summary>Pops a star and the stars around it.</summary>
    public static readonly StarTool Bomb = new(1, ClipReward.StarBomb, "bomb", Theme.Bad);

    /// <summary>The paintbrush, which changes the kind of a star.</summary>
    public static readonly StarTool Change = new(2, ClipReward.StarChange, "brush", Theme.Good);

    /// <summary>Shuffles the board. Allowed only before the first pop.</summary>
    public static readonly StarTool Refresh = new(3, ClipReward.StarRefresh, "again", Theme.Info);

    public static IReadOnlyList<StarTool> All { get; } = [Column, Bomb, Change, Refresh];

    /// <summary>What a clip that gives one use is requested for.</summary>
    public ClipReward Reward => reward;

    public string Icon => icon;
    public SKColor Color => color;
    public int NameTextId => Txt.Names[textIndex];
    public int DescriptionTextId => Txt.Descriptions[textIndex];
    public int OfferTextId => Txt.Offers[textIndex];

    /// <summary>The text that says how to aim the tool. Not for <see cref="Refresh"/>, which is not aimed.</summary>
    public int AimHintTextId => Txt.AimHints[textIndex];

    static class Txt
    {
        public static readonly TextRange Offers = new(15347, 4);
        public static readonly TextRange Names = new(69203, 4);
        public static readonly TextRange Descriptions = new(69207, 4);
        public static readonly TextRange AimHints = new(69211, 3);
    }
}
