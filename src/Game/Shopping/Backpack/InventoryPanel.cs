using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Backpack;

/// <summary>
/// The backpack: a grid of pockets, and the details of the selected good or book. It has two modes: using and discarding
/// goods, and choosing a present for a contact. Books are listed after the goods, and do not count towards the capacity.
/// </summary>
public sealed partial class InventoryPanel : Sheet
{
    const int Columns = 5;
    const int VisibleRows = 2;
    const float PanelWidth = 1200;
    const float PresentPanelWidth = 1090;
    const float DetailsHeight = 224;
    const float ButtonWidth = 220;

    /// <summary>The width of the area to the left of the contact who gets a present.</summary>
    const float PresentAreaWidth = 1140;

    readonly GameStage game;
    readonly int npcId;
    readonly Action<int>? onPresentChosen;
    readonly Row header = new(Gap.Inner) { MinHeight = 64 };
    readonly Label capacityNote;
    readonly VitalsView vitals;
    readonly Column pockets = new(Gap.Inner) { Padding = Gap.Block };
    readonly Row details = new Row(Gap.Edge) { MinHeight = DetailsHeight }.WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Block));
    ItemPicture? selectedPicture;
    int selectedId;

    /// <summary>The selected book, or null while a good is selected.</summary>
    Book? selectedBook;

    DataManager Life => game.DataManager;

    bool IsChoosingPresent => onPresentChosen != null;

    /// <summary>Shows all goods, to use or discard them.</summary>
    public InventoryPanel(GameStage game) : this(game, 0, null) { }

    /// <summary>Shows the goods that can be given as a present, the contact's favourites first.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="npcId">The contact who gets the present.</param>
    /// <param name="onPresentChosen">Called with the id of the chosen good, after the panel has closed.</param>
    public InventoryPanel(GameStage game, int npcId, Action<int>? onPresentChosen)
    {
        this.game = game;
        this.npcId = npcId;
        this.onPresentChosen = onPresentChosen;
        FixedWidth = IsChoosingPresent ? PresentPanelWidth : PanelWidth;
        Surface = BackpackSurfaces.Outside;
        Body.Padding = new Padding(Gap.Wide, Gap.Edge, Gap.Wide, Gap.Wide);
        if (IsChoosingPresent)
        {
            // Keep the contact visible at the right.
            Dock = (Alignment.Start, Alignment.Center);
            Margin = new Padding((PresentAreaWidth - PresentPanelWidth) / 2, 0, 0, 0);
            BackdropDimming = .5f;
        }
        vitals = new VitalsView(game);
        capacityNote = new Label("", TextStyle.Note.Strong, SKColors.White);
        var scrollHeight = VisibleRows * (PocketView.PocketHeight + Gap.Inner) + Gap.Edge;
        AddSection(Body);
        Add(header);
        Add(capacityNote);
        Add(new Column { new ScrollArea(pockets).FixedHeight(scrollHeight) }.WithSurface(BackpackSurfaces.Lining));
        Add(details);
        Refresh();
    }

    /// <summary>Rebuilds the contents. The selection is kept while a piece of that good is left.</summary>
    void Refresh()
    {
        var props = ListedProps().ToArray();
        if (props.All(prop => prop.propId != selectedId)) selectedId = props.FirstOrDefault()?.propId ?? 0;
        Book[] books = IsChoosingPresent ? [] : [.. Life.Bookshelf.OwnedBooks];
        if (props.Length == 0) selectedBook ??= books.FirstOrDefault();
        FillHeader();
        ShowCapacityNote();
        FillPockets([.. props.Select(CreatePocket), .. books.Select(CreatePocket)]);
        details.Clear();
        if (selectedBook != null) FillDetails(selectedBook);
        else FillDetails();
    }

    /// <summary>Explains the number of pieces: what counts, or why it exceeds the capacity.</summary>
    void ShowCapacityNote()
    {
        var isOverfull = Life.getInventoryNums() > Life.getInventoryMax();
        capacityNote.Visible = !IsChoosingPresent;
        capacityNote.Text = game.Text(isOverfull ? Txt.Overfull : Txt.WhatCounts);
    }

    IEnumerable<Prop> ListedProps()
    {
        var props = game.PlayerData.propList;
        if (!IsChoosingPresent) return props.Where(prop => Life.GetGoodsDataById(prop.propId) != null);
        return Life.Backpack.Presents
            .OrderByDescending(good => Life.NpcActions.IsLiked(npcId, good.shopId))
            .Select(good => props.First(prop => prop.propId == good.shopId));
    }

    void FillHeader()
    {
        header.Clear();
        header.Add(new Label(game.Text(Txt.Title).Trim(), TextStyle.Title, SKColors.White));
        if (IsChoosingPresent)
        {
            var chance = Life.NpcActions.ChanceOf(Life.GetNpcById(npcId)!, ActionName.GiveGift);
            header.Add(new Label(string.Format(game.Text(Txt.PresentTerms), chance), TextStyle.Body, SKColors.White).Grow());
        }
        else
        {
            header.Add(new Label($"{Life.getInventoryNums()} / {Life.getInventoryMax()}", TextStyle.Head, SKColors.White));
            header.Add(new Button(game.Text(Txt.Upgrade), small: true)
            {
                Name = "bag.upgrade",
                Kind = ButtonKind.Secondary,
                Icon = "plus",
                Pressed = ShowUpgrade,
            });
            header.Add(new Space());
            header.Add(vitals);
        }
        header.Add(AsCloseButton(new RoundButton("close")));
    }

    /// <summary>
    /// Shows the filled pockets, and completes the rows with empty ones. A player who uses the backpack sees at most one for each
    /// free place.
    /// </summary>
    void FillPockets(PocketView[] filled)
    {
        var rows = Math.Max(VisibleRows, (filled.Length + Columns - 1) / Columns);
        var grid = new Grid(Columns, Gap.Inner);
        // Each piece takes a place, although equal pieces share a pocket.
        var freePlaces = Math.Max(0, Life.getInventoryMax() - Life.getInventoryNums());
        var count = IsChoosingPresent ? rows * Columns : Math.Min(rows * Columns, filled.Length + freePlaces);
        for (var i = 0; i < count; i++) grid.Add(i < filled.Length ? filled[i] : new PocketView());
        pockets.Clear();
        pockets.Add(grid);
    }

    PocketView CreatePocket(Prop prop)
    {
        var good = Life.GetGoodsDataById(prop.propId)!;
        var isFavourite = IsChoosingPresent && Life.NpcActions.IsLiked(npcId, prop.propId);
        var name = Life.GetPropName(prop.propId);
        var isSelected = selectedBook == null && prop.propId == selectedId;
        return new PocketView(ItemPicture.PathOf(good), name, prop.propHeld, isSelected, isFavourite)
        {
            Pressed = () => Select(prop.propId),
        };
    }

    PocketView CreatePocket(Book book) =>
        new(ItemPicture.PathOf(Life, book), Life.GetBookName(book), count: 1, isSelected: book == selectedBook)
        {
            Pressed = () => Select(book),
        };

    void Select(int propId)
    {
        selectedId = propId;
        selectedBook = null;
        Refresh();
    }

    void Select(Book book)
    {
        selectedBook = book;
        Refresh();
    }

    void FillDetails(Book book)
    {
        details.Add(new ItemPicture(ItemPicture.PathOf(Life, book), ItemPicture.CardSize));
        details.Add(new Column(Gap.Tight)
        {
            new Label(Life.GetBookName(book), TextStyle.Head).ShrinkToFit(),
            new Label(new ShelfItemFactory(game).DescriptionOf(book), TextStyle.Body, Theme.Soft),
            new Label(game.Text(Txt.OwnedBook), TextStyle.Note.Strong),
        }.Grow());
    }

    void FillDetails()
    {
        if (Life.GetGoodsDataById(selectedId) is not { } good)
        {
            var notice = game.Text(IsChoosingPresent ? Txt.NoPresents : Txt.Empty);
            details.Add(new Label(notice, TextStyle.Lead, Theme.Soft).Centered().Grow());
            return;
        }
        // It says what a present does for somebody who does not love it. Here the effects are those on the one who gets it.
        var purpose = IsChoosingPresent ? "" : GoodsPurpose.TextOf(game, good);
        var receiver = IsChoosingPresent ? Life.GetNpcById(npcId) : null;
        var isUsedNow = !IsChoosingPresent && BackpackRules.IsConsumable(good);
        var effects = new ShelfItemFactory(game).EffectsOf(good, receiver, isUsedNow).Select(effect => effect.ToChip());
        selectedPicture = new ItemPicture(good, ItemPicture.CardSize);
        details.Add(selectedPicture);
        details.Add(new Column(Gap.Tight)
        {
            new Label(Life.GetPropName(good.shopId), TextStyle.Head).ShrinkToFit(),
            new Label(Life.GetPropInfo(good.shopId), TextStyle.Body, Theme.Soft),
            purpose == "" ? null : new Label(purpose, TextStyle.Note.Strong),
            new Flow(Gap.Tight).WithChildren([.. effects, WasteWarning(good, receiver)]),
        }.Grow());
        details.Add(new Column(Gap.Tight) { Justify = Alignment.Center }.FixedWidth(ButtonWidth).WithChildren(ActionsFor(good)));
    }

    /// <summary>A chip that says that using the good now, or giving it, would waste an effect, or null.</summary>
    Chip? WasteWarning(Shop good, Npc? receiver)
    {
        if (receiver != null)
        {
            var missing = Life.Closeness.MissingForHeart(receiver);
            var isPartLost = Life.NpcActions.GainOfGift(good, receiver) > missing;
            return isPartLost ? new Chip(string.Format(game.Text(Txt.PartIsLost), missing), Theme.Bad) : null;
        }
        if (!BackpackRules.IsConsumable(good)) return null;

        // The effects already say it of stress.
        var warning = Life.Backpack.WarningOfUse(good);
        return warning is null or SharedTxt.PressureIsLowest ? null : new Chip(game.Text(warning.Value), Theme.Bad);
    }

    IEnumerable<Element> ActionsFor(Shop good)
    {
        if (IsChoosingPresent)
        {
            yield return new Button(game.Text(Txt.Give)) { Name = "bag.give", Icon = "gift", IsCostly = true, Pressed = giveProp };
            yield break;
        }
        if (BackpackRules.IsConsumable(good))
            yield return new Button(game.Text(SharedTxt.Use)) { Name = "bag.use", IsCostly = true, Pressed = useProp };
        yield return new Button(game.Text(Txt.Discard), small: true)
        {
            Name = "bag.discard",
            Kind = ButtonKind.Secondary,
            Icon = "trash",
            Pressed = discardProp,
        };
    }

    static class Txt
    {
        public const int Title = 11347;
        public const int Upgrade = 11348;
        public const int Discard = 11350;
        public const int Give = 11458;
        public const int AlreadyLargest = 15065;
        public const int PresentTerms = 68504;
        public const int Empty = 69570;
        public const int ConfirmDiscard = 745030;
        public const int DiscardIsFinal = 745031;
        public const int UpgradeTitle = 745032;
        public const int UpgradeRequirements = 745033;
        public const int NoPresents = 745034;
        public const int OwnedBook = 745035;
        public const int WhatCounts = 745052;
        public const int PartIsLost = 745053;
        public const int Overfull = 747500;
    }
}
