using LanternStreet.Game.Shell.Platform;

namespace LanternStreet.Tests.Start.Channels;

/// <summary>A fake platform that gives scripted answers in order, and succeeds once the script is used up.</summary>
sealed class ScriptedPlatform(params string[] answers) : IPublisher, IAgeCheck, IGameBox, IAdvertising, IAnalytics
{
    readonly Queue<string> script = new(answers);
    Action<int, string>? checkedAge;

    /// <summary>The calls that it has received, in order.</summary>
    public List<string> Diary { get; } = [];

    public PlatformServices All => new(this, this, this, this, this, "machine 7");

    void IPublisher.Initialise(string clientId, string clientToken) => Diary.Add("publisher");
    void IPublisher.GetCurrentAccount(Action<string?> found) => found(Next("account ", "Lin"));
    void IPublisher.Login(Action<string> done, Action<int, string> failed) => Decide("login ", done, failed);

    void IAgeCheck.Initialise(string gameId, bool usesLogin, Action<int, string> result) => checkedAge = result;

    void IAgeCheck.Start(string user)
    {
        Diary.Add($"age of {user}");
        checkedAge!(int.Parse(Next("age ", "500")!), "");
    }

    void IGameBox.Login(string gameId, Action<string?> done, Action<int, string> failed) => Decide("box ", done, failed);

    void IAdvertising.Initialise(string appId, string actionSetId, string actionKey) => Diary.Add("advertising");
    void IAdvertising.LogAction(string name) => Diary.Add(name);

    void IAnalytics.SetUser(string id) => Diary.Add($"user {id}");
    void IAnalytics.TrackEvent(string name, string properties) => Diary.Add(name + properties);

    void Decide(string question, Action<string> done, Action<int, string> failed)
    {
        var answer = Next(question, "Lin");
        if (int.TryParse(answer, out var code)) failed(code, "no");
        else if (answer != null) done(answer);
    }

    /// <summary>The next line, if it answers this question; "nobody" is none, and "" an empty name.</summary>
    string? Next(string question, string otherwise)
    {
        if (!script.TryPeek(out var line) || !line.StartsWith(question)) return otherwise;
        script.Dequeue();
        return line[question.Length..] is "nobody" ? null : line[question.Length..];
    }
}
