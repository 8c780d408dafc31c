using System.Globalization;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Events;

/// <summary>A picture that fills the screen, with the people that its slots name. See content/art/README.md.</summary>
sealed class StoryPictureView : Node
{
    /// <summary>The width of the slot of a person at full size.</summary>
    const float FullSizeWidth = 200;
    const float Turn = .4f;

    /// <summary>Who has fewer does not come for the player's sake.</summary>
    const int HeartsOfFriend = 4;

    static readonly SKColor NameColor = Colors.Rgb(0x7a2f1e);

    /// <param name="isInRain">Whether it rains there. By default the current weather, or a fair sky at another time of day.</param>
    /// <param name="without">What somebody in it wears or carries at other times, or empty.</param>
    public StoryPictureView(GameStage game, string path, bool? isInRain = null, string without = "")
    {
        Width = Stage.Width;
        Height = Stage.Height;
        var season = Daylight.SeasonOf(game.PlayerData);
        var slots = Art.Get(path, Light.Noon, season).Slots;
        var now = Daylight.LightOf(game.PlayerData);
        var light = Enum.GetValues<Light>().FirstOrDefault(time => slots.ContainsKey($"light_{time}".ToLowerInvariant()), now);
        var isRaining = isInRain ?? (light == now && Daylight.IsRaining(game.DataManager));
        var clocks = light == now ? Daylight.TimeOf(game.PlayerData) : Daylight.ClocksAt(EventBackdrop.ClockTimeIn(light));
        Add(new SceneryPicture(path, light, season, Daylight.SkyOf(game.DataManager, isRaining) + clocks));
        if (slots.ContainsKey(RainOverlay.Slot)) Add(new RainOverlay { IsRaining = isRaining });
        if (slots.TryGetValue("player-name", out var nameBounds))
            Add(new Node(nameBounds) { new Label(game.PlayerData.name, TextStyle.Title, NameColor).ShrinkToFit() });
        foreach (var (name, style) in BurstsView.Slots)
            if (slots.TryGetValue(name, out var area)) Add(new BurstsView(area, style));

        var friends = game.PlayerData.npcs
            .Where(npc => npc.Level >= HeartsOfFriend && game.DataManager.NpcActions.CanBefriend(npc.id) && !NpcActionRules.HasTurnedAway(npc))
            .Where(npc => !slots.Keys.Any(name => name.Contains($"_{npc.id}_")))
            .OrderByDescending(npc => npc == game.DataManager.Romance.Partner)
            .ThenByDescending(npc => npc.Level)
            .ToList();

        // From the back to the front.
        foreach (var (name, bounds) in slots.OrderBy(slot => slot.Value.Bottom))
        {
            if (name.Split('_') is not [("stand" or "behind") and var pose, var who, var animation] || ContactIn(who) is not { } contactId) continue;
            var person = who == "player" ? PlayerAppearance.Of(game.PlayerData) : ContactAppearance.Of(contactId, without);
            var view = AddChild(new PersonView(person, bounds.Width / FullSizeWidth));
            if (pose == "behind") view.StandBehind(bounds);
            else view.StandAt(bounds);
            view.Figure.Turn = bounds.MidX > Width / 2 ? -Turn : Turn;

            // At night, lanterns light the faces.
            view.Figure.Light = color => Art.ApplyLight(color, light == Light.Night ? Light.Dusk : light, room: true);
            view.Play(animation);
        }

        // "partner-6" is the player's partner, or contact 6 without one; "friend-0" is the closest friend, or nobody.
        int? ContactIn(string who) => who.Split('-') switch
        {
            ["player"] => 0,
            ["partner", var standIn] => game.DataManager.Romance.Partner?.id ?? ContactIn(standIn),
            ["friend", var rank] => friends.ElementAtOrDefault(NumberIn(rank))?.id,
            _ => NumberIn(who),
        };

        int NumberIn(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    }
}
