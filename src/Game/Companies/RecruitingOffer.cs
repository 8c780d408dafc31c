namespace LanternStreet.Game.Companies;

/// <summary>A card at the talent market that leads the owner of a game company to the applicants.</summary>
public sealed class RecruitingOffer : Row
{
    const float CardWidth = 700;
    const float IconSize = 64;

    readonly GameStage game;

    public RecruitingOffer(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        this.WithSurface(Surfaces.Sheet, (Gap.Edge, Gap.Block)).FixedWidth(CardWidth);
        BitmapCacheMargin = Gap.Wide;
        Refresh();
    }

    void Refresh()
    {
        Clear();
        var market = game.DataManager.StaffMarket;
        var refusal = market.RefusalOfRecruiting() ?? market.RefusalOfHiring();
        Add(new IconTile("people", IconSize, Colors.Rgb(0x3f8fd0)));
        Add(new Column(Gap.Tiny)
        {
            new Label(string.Format(game.Text(RecruitingPanel.Txt.Title), game.PlayerData.myCompanyName), TextStyle.Lead),
            new Label(refusal == null ? game.Text(Txt.Invitation) : game.Text(refusal), TextStyle.Note, Theme.Soft),
        }.Grow());
        Add(new Button(game.Text(Txt.Look))
        {
            Name = "market.recruit",
            Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            Pressed = ShowApplicants,
        });
    }

    public void ShowApplicants() => new RecruitingPanel(game) { Closed = Refresh }.Open(game);

    static class Txt
    {
        public const int Invitation = 766128;
        public const int Look = 766129;
    }
}
