namespace LanternStreet.Game.Street.Hud;

/// <summary>What the role says to itself, one line after the other.</summary>
sealed class PlayerTalkSelf : Row
{
    const float First = 3;
    const float Each = 9;

    static readonly int[] OfBoss = [15279, 15280, 15281];
    static readonly int[] OfEverybody = [15140, 15141];

    readonly GameStage game;
    readonly Label word = new("", TextStyle.Body.Strong);

    public PlayerTalkSelf(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        this.WithSurface(Surfaces.Warm, Gap.Block);
        MinHeight = 68;
        Opacity = 0;
        Add(new Icon("chat", 30, Theme.Price));
        Add(word.Grow());
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(Talk());
    }

    IEnumerable<Wait> Talk()
    {
        var words = game.PlayerData.myCompanyType > 0 ? OfBoss : OfEverybody;
        yield return First;
        FadeTo(1, .4f);
        for (var index = 0; ; index = (index + 1) % words.Length)
        {
            word.Text = game.Text(words[index]);
            yield return Each;
        }
    }
}
