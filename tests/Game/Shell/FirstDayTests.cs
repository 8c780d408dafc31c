using LanternStreet.Core.Data;
using LanternStreet.Core.Save;
using LanternStreet.Core.State;
using LanternStreet.Engine.Audit;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;

namespace LanternStreet.Tests.Shell;

/// <summary>The first day on the street, from the bus to the evening.</summary>
public sealed class FirstDayTests : IDisposable
{
    const int Patience = 1500;

    static readonly GameData tables = GameData.Load(Content.PathOf("DataAssets"));

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.Traditional)]
    [InlineData(Language.English)]
    public void Who_follows_the_hand_gets_through_it(Language language)
    {
        var game = Arrive(language);
        var visited = new List<int>();
        for (var touch = 0; touch < Patience && game.PlayerData.gameStatus != 0; touch++)
        {
            if (visited.LastOrDefault() != game.PlayerData.gameStatus) visited.Add(game.PlayerData.gameStatus);
            game.Advance(.4);
            if (game.Notices.Tree().OfType<Pointer>().LastOrDefault() is { } hand) game.Click(hand.Target);
            else if (game.Root.Tree().OfType<Button>().LastOrDefault(button => button is { Kind: ButtonKind.Main }) is { } next) game.Click(next);
            else game.Click(game.Root.StageMiddle);
        }
        Assert.Equal(Enumerable.Range(1, 10), visited);
        Assert.True(game.PlayerData is { isEmployee: true, rentHome: true });
    }

    GameStage Arrive(Language language, int seed = 1)
    {
        var game = new GameStage(tables.In((int)language), new Settings(), new SaveSlots(folder.FullName, new MemorySettings()), seed: seed);
        game.Speak(language);
        game.PlayerData.money = 3000;
        game.PlayerData.point = 50;
        game.DataManager.InitMyWeekTask();
        game.DataManager.Arrive(1);
        game.LoadScene("Map");
        return game;
    }
}
