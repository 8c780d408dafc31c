using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Social;
using LanternStreet.Game.Social.Romance;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Flirts, the confession and the wedding.</summary>
sealed class RomancePages : IGalleryPageSet
{
    /// <summary>The speed at which a page runs through the steps of a scene.</summary>
    const float FastForward = 8;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("romance-card", game => InLibrary(game, RomanceState.Together)),
        new("romance-question", game => InLibrary(game, RomanceState.None, ActionName.Flirt)),
        new("romance-demand", game => InLibrary(game, RomanceState.Together, ActionName.Marry)),
        new("romance-terms", ReadyToConfess),
        new("romance-lantern", game => InLibrary(game, RomanceState.None, ActionName.Love)),
        new("romance-conditions", SampleScenes.Room("bank"), game => Conditions(game, RomanceState.None)),
        new("romance-neglect", SampleScenes.Room("bank"), game => Conditions(game, RomanceState.Together)),
        new("romance-flirt", Flirt),
        new("romance-confession", game => Skip(Confession(game, ContactId.TravelGuide), steps: 1)),
        new("romance-confession-night", game => Skip(Confession(game, ContactId.CafeOwner, hour: 22), steps: 2)),
        new("romance-confession-result", game => Skip(Confession(game, ContactId.NetCafeOwner), steps: 3)),
        new("wedding-lamps", game => Wedding(game, ContactId.Librarian)),
        new("wedding-lamps-night", game => Wedding(game, ContactId.Librarian, hour: 21)),
        new("wedding-lamps-rain", RainyWedding),
        new("wedding-vows", game => Skip(Wedding(game, ContactId.GameStudioBoss), steps: 1)),
        new("wedding-picture-night", game => Skip(Wedding(game, ContactId.CafeOwner, hour: 22), steps: 2)),
        new("wedding-picture", game => Skip(Wedding(game, ContactId.TravelGuide), steps: 2)),
        new("wedding-picture-rain", game => Skip(RainyWedding(game), steps: 2)),
        new("wedding-home", game => Skip(Wedding(game, ContactId.Projectionist), steps: 3)),
        new("wedding-home-night", game => Skip(Wedding(game, ContactId.Projectionist, hour: 21), steps: 3)),
    ];

    static Npc Court(GameStage game, int contactId, int state)
    {
        var npc = game.DataManager.GetNpcById(contactId)!;
        npc.sayHello = true;
        npc.Level = 5;
        npc.gfState = state;
        npc.gfDays = 20;
        return npc;
    }

    static void MeetConditions(GameStage game)
    {
        var player = game.PlayerData;
        player.writingSubmissions = 1;
        player.hasHome = true;
        player.myHouse.id = HouseId.Lighthouse;
        player.myCompanyType = CompanyType.GameCompany;
        player.gameCompanyBase.Listing = true;
        game.DataManager.AddProp(GoodsId.LanternForTwo, 1);
    }

    static MapScene InLibrary(GameStage game, int state, ActionName? chosen = null)
    {
        Court(game, ContactId.Librarian, state);
        var library = new LibraryPanel(game);
        library.Open();
        if (chosen != null) library.After(.7f, () => (library.Find($"host.{chosen}") as ActionCard)?.Pressed?.Invoke());
        return new MapScene(game);
    }

    static MapScene ReadyToConfess(GameStage game)
    {
        MeetConditions(game);
        return InLibrary(game, RomanceState.None, ActionName.Love);
    }

    static LikingsPanel Conditions(GameStage game, int state)
    {
        var npc = Court(game, ContactId.Banker, state);
        var contact = game.DataManager.GetContactById(npc.id)!;
        npc.unlockTopics = [.. contact.likeId];
        npc.knownGifts = [.. contact.giftID];
        npc.knownOutings = [.. contact.datePres];
        npc.knownConditions = [.. RomanceConditionRules.AllOf(npc, ActionName.Love).Select(condition => (int)condition)];
        game.DataManager.AddProp(GoodsId.LanternForTwo, 1);
        game.DataManager.Romance.Flirt(npc);
        return new LikingsPanel(game, npc);
    }

    static FlirtPanel Flirt(GameStage game)
    {
        MeetConditions(game);
        var npc = Court(game, ContactId.Librarian, RomanceState.None);
        FinishedFlirt flirt;
        do flirt = (FinishedFlirt)game.DataManager.Romance.Flirt(npc);
        while (flirt.Lines[0].Picture == "");
        return new FlirtPanel(game, "library", npc, flirt);
    }

    static LovePanel Confession(GameStage game, int contactId, int hour = 14)
    {
        game.PlayerData.hour = hour;
        MeetConditions(game);
        var npc = Court(game, contactId, RomanceState.None);
        return new LovePanel(game, npc, game.DataManager.Romance.Confess(npc)!);
    }

    static MarryPanel Wedding(GameStage game, int contactId, int hour = 14)
    {
        game.PlayerData.hour = hour;
        MeetConditions(game);
        var npc = Court(game, contactId, RomanceState.Together);
        return new MarryPanel(game, npc, game.DataManager.Romance.HoldWedding(npc)!);
    }

    static MarryPanel RainyWedding(GameStage game)
    {
        SampleScenes.AnnounceRain(game);
        return Wedding(game, ContactId.Librarian, hour: 17);
    }

    static MeetingScene Skip(MeetingScene scene, int steps)
    {
        scene.TimeScale = FastForward;
        scene.Run(SkipSteps());
        return scene;

        IEnumerable<Wait> SkipSteps()
        {
            for (var i = 0; i < steps; i++)
            {
                yield return Wait.Until(() => scene.Talk.NextRequested != null);
                scene.SkipLines();
            }
            yield return 2.5f;
            scene.TimeScale = 1;
        }
    }
}
