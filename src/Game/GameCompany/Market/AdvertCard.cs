using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Market;

/// <summary>An advert that can be added to the order, with what it earns after its price on the days that are chosen.</summary>
sealed class AdvertCard : Card
{
    const float PictureSize = 110;
    const float MarkSize = 34;

    readonly GameStage game;
    readonly Picture picture;

    public GameCompanyAD Advert { get; }

    /// <summary>Whether it belongs to the order.</summary>
    public bool IsChosen { get; private set; }

    /// <param name="game">The stage.</param>
    /// <param name="advert">The advert.</param>
    /// <param name="toggled">Called when the player has added it or taken it out.</param>
    public AdvertCard(GameStage game, GameCompanyAD advert, Action toggled)
    {
        this.game = game;
        Advert = advert;
        Name = "advert";
        Padding = Gap.Tight;
        picture = new Picture($"studio/ad-{advert.id}", PictureSize, PictureSize) { Light = Light.Noon, Radius = 0 };
        Pressed = () =>
        {
            IsChosen = !IsChosen;
            toggled();
        };
    }

    public void Show(long profit)
    {
        IsSelected = IsChosen;
        Clear();
        picture.Remove();
        Add(new Row(Gap.Tight)
        {
            new ZStack
            {
                picture,
                new IconTile(IsChosen ? "check" : "plus", MarkSize, IsChosen ? Theme.Main : Theme.Soft).AlignSelf(Alignment.Start),
            },
            new Column(Gap.Tiny)
            {
                new Label(game.DataManager.GameAdverts.NameOf(Advert), TextStyle.Note.Strong),
                new Chip($"{profit:+#,0;−#,0;0}", profit > 0 ? Theme.Good : Theme.Bad, CompanyStyle.FundsIcon).AlignSelf(Alignment.Start),
            }.Grow(),
        });
    }
}
