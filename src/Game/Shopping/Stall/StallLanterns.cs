using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Stall;

/// <summary>Creates the stall's lamp ring, and keeps the goods on its lanterns the same as those on the cart.</summary>
sealed class StallLanterns
{
    public const string EmptySlotIcon = "minus";

    public static readonly SKColor Plain = Colors.Rgb(0xe0b34f);

    readonly DataManager life;
    readonly StallSession session;
    readonly List<(int Slot, ZStack Holder, float Size)> slotPictures = [];

    public DoubleLampRing Ring { get; }

    public StallLanterns(DataManager life, StallSession session, float size)
    {
        this.life = life;
        this.session = session;
        var faces = Enumerable.Range(0, StallRing.YellowCellCount).Select(FaceOf);
        Ring = new DoubleLampRing(size, [.. faces], StallRing.BlueCellCount, StallRing.SellAllPairs);
        ShowGoods();
    }

    /// <summary>The icon and colour that stand for an outcome, on the lanterns and in texts.</summary>
    public static (string Icon, SKColor Color) StyleOf(StallOutcome outcome) => outcome switch
    {
        StallOutcome.OnePiece => ("bag", Theme.Good),
        StallOutcome.OneGood => ("star", Theme.Main),
        StallOutcome.Everything => ("crown", Theme.Gold),
        StallOutcome.Rain => ("rain", Theme.Gem),
        _ => ("eye", Theme.Soft),
    };

    public void ShowGoods()
    {
        foreach (var (slot, holder, size) in slotPictures)
        {
            holder.Clear();
            var good = session.onSaleList.ElementAtOrDefault(slot);
            if (good == null) holder.Add(new Icon(EmptySlotIcon, size, Theme.Soft));
            else holder.Add(new ItemPicture(life.GetGoodsDataById(good.propId)!, size));
        }
    }

    LampFace FaceOf(int cell)
    {
        var outcome = StallRing.OutcomeOf(cell);
        var (icon, color) = StyleOf(outcome);
        return outcome switch
        {
            StallOutcome.NoSale => new LampFace(Plain, IsPrize: false),
            // Not a prize, because its slot may be empty. A sale is celebrated on the cart.
            StallOutcome.OnePiece => new LampFace(Theme.BrightGood, size => CreateSlotPicture(cell, size), IsPrize: false),
            _ => new LampFace(color, size => new Icon(icon, size * .8f, color).Dock(Alignment.Center, Alignment.Center),
                IsPrize: outcome == StallOutcome.OneGood),
        };
    }

    ZStack CreateSlotPicture(int cell, float size)
    {
        var holder = new ZStack().Dock(Alignment.Center, Alignment.Center);
        slotPictures.Add((StallRing.SlotOf(cell), holder, size));
        return holder;
    }
}
