namespace LanternStreet.Game.Street.Hud;

/// <summary>Shows the player's thoughts, one line after another, in a loop.</summary>
sealed class PlayerTalkSelf : Row
{
    const float DelaySeconds = 3;
    const float SecondsPerLine = 9;

    readonly GameStage game;
    readonly Label label = new("", TextStyle.Body.Strong);

    public PlayerTalkSelf(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        this.WithSurface(Surfaces.Warm, Gap.Block);
        MinHeight = 68;
        Opacity = 0;
        Add(new Icon("chat", 30, Theme.Price));
        Add(label.Grow());
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(CycleLines());
    }

    IEnumerable<Wait> CycleLines()
    {
        var textIds = game.PlayerData.myCompanyType > CompanyType.None ? Txt.OwnerThoughts : Txt.Thoughts;
        yield return DelaySeconds;
        FadeTo(1, .4f);
        for (var index = 0; ; index = (index + 1) % textIds.Length)
        {
            label.Text = game.Text(textIds[index]);
            yield return SecondsPerLine;
        }
    }

    static class Txt
    {
        public static readonly int[] Thoughts = [15140, 15141];
        public static readonly int[] OwnerThoughts = [15279, 15280, 15281];
    }
}
