using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests;

/// <summary>
/// Operates a stage as a player does, and reads what it shows. Every press waits until its target is enabled and uncovered,
/// clicks it, and then advances the clock by <c>thenWait</c> seconds. A failure names the target and describes the screen.
/// To click without waiting (a double click, a disabled button), use <c>game.Click(game.Get(name))</c>.
/// </summary>
static class StageDriver
{
    const double WaitAfterPress = 1;
    const double Timeout = 12;
    const double PollInterval = .05;

    /// <summary>Presses the node with this <see cref="Node.Name"/>; of several, the first that can be pressed.</summary>
    public static void Press(this Stage stage, string name, double thenWait = WaitAfterPress) =>
        PressFirstOf(stage, () => stage.Root.Subtree().Where(node => node.Name == name), $"the node '{name}'", thenWait);

    /// <summary>Presses a node that the test has found itself.</summary>
    public static void Press(this Stage stage, Node node, double thenWait = WaitAfterPress) =>
        PressFirstOf(stage, () => [node], node.ToString(), thenWait);

    /// <summary>Presses the frontmost node of this type that meets the condition.</summary>
    public static void Press<T>(this Stage stage, Func<T, bool> condition, double thenWait = WaitAfterPress,
        [CallerArgumentExpression(nameof(condition))] string description = "") where T : Node
    {
        var target = $"the {typeof(T).Name} {description}";
        PressFirstOf(stage, () => stage.Root.All<T>().Where(condition).Reverse(), target, thenWait);
    }

    /// <summary>Presses the frontmost button that shows this text.</summary>
    public static void PressButton(this GameStage game, int textId, double thenWait = WaitAfterPress) =>
        game.Press<Button>(button => button.Text == game.Text(textId), thenWait, $"'{game.Text(textId)}' (text {textId})");

    /// <summary>Presses the frontmost button that announces a sponsor's clip.</summary>
    public static void PressClipButton(this GameStage game, double thenWait = WaitAfterPress) =>
        game.Press<Button>(button => button.Name == ClipButton.NodeName, thenWait, "of a sponsor's clip");

    /// <summary>Presses the frontmost label with this text, and so the tile or row that it belongs to.</summary>
    public static void PressLabel(this Stage stage, string text, double thenWait = WaitAfterPress) =>
        stage.Press<Label>(label => label.Text == text, thenWait, $"'{text}'");

    /// <summary>Presses and releases a key at once.</summary>
    public static void PressKey(this Stage stage, Key key, double thenWait = WaitAfterPress)
    {
        stage.KeyPressed(new KeyPress(key));
        stage.KeyReleased(key);
        if (thenWait > 0) stage.Advance(thenWait);
    }

    /// <summary>Shows an event's next line, or gives the first answer to its question.</summary>
    public static void ReadOn(this GameStage game)
    {
        game.Advance(WaitAfterPress);
        var asks = game.DataManager.Events.CurrentPage is { Prompt: AnswerPrompt };
        if (asks && game.Front().AllVisible<Button>().FirstOrDefault() is { } answer) game.Press(answer);
        else game.PressKey(Key.Enter);
    }

    /// <summary>Advances the clock until the condition holds, and fails after <paramref name="timeout"/> seconds.</summary>
    public static void WaitUntil(this Stage stage, Func<bool> condition, double timeout = Timeout,
        [CallerArgumentExpression(nameof(condition))] string description = "")
    {
        if (!TryWait(stage, condition, timeout)) Fail(stage, $"Timed out after {timeout} s waiting for {description}.");
    }

    /// <summary>The node with this name. Fails if there is none now.</summary>
    public static Node Get(this Stage stage, string name)
    {
        var node = stage.Root.Find(name);
        if (node == null) Fail(stage, $"There is no node '{name}'.");
        return node;
    }

    /// <summary>The top popup, or the screen if no popup is open.</summary>
    public static Node Front(this Stage stage) => stage.Popups.Top ?? stage.Screen;

    /// <summary>The nodes of this type in a subtree, hidden ones included, from back to front.</summary>
    public static IEnumerable<T> All<T>(this Node root) => root.Subtree().OfType<T>();

    /// <summary>The nodes of this type in a subtree that are not hidden, from back to front.</summary>
    public static IEnumerable<T> AllVisible<T>(this Node root) => VisibleTree(root).OfType<T>();

    /// <summary>The texts of the visible labels in a subtree.</summary>
    public static IEnumerable<string> Texts(this Node root) => root.AllVisible<Label>().Select(label => label.Text);

    /// <summary>The texts of the toasts that are showing, oldest first.</summary>
    public static IEnumerable<string> Toasts(this Stage stage) => stage.Notices.All<Toast>().Select(toast => toast.Text);

    /// <summary>Describes what the stage shows, for failure messages.</summary>
    public static string Describe(this Stage stage)
    {
        var names = stage.Front().AllVisible<Node>().Where(node => node.Touchable).Select(node => node.Name).OfType<string>();
        var clock = stage is GameStage { PlayerData: var player } ? $"{player.hour}:{player.minute:00}" : "none";
        return $"""
            Screen: {string.Join(", ", stage.Screen.Children)}
            Top popup: {stage.Popups.Top?.ToString() ?? "none"}
            Game time: {clock}
            Names: {string.Join(", ", names.Distinct())}
            Texts: {string.Join(" | ", stage.Front().Texts().Concat(stage.Notices.Texts()))}
            """;
    }

    static void PressFirstOf(Stage stage, Func<IEnumerable<Node>> candidates, string description, double thenWait)
    {
        Node? FindTarget() => candidates().FirstOrDefault(node => WhyNotPressable(stage, node) == null);

        stage.UpdateLayout();
        if (!TryWait(stage, () => FindTarget() != null, Timeout))
        {
            var reason = candidates().Select(node => WhyNotPressable(stage, node)).FirstOrDefault() ?? "there is none";
            Fail(stage, $"Cannot press {description} within {Timeout} s: {reason}.");
        }
        stage.Click(FindTarget()!);
        if (thenWait > 0) stage.Advance(thenWait);
    }

    /// <summary>The reason why a click on the middle of the node would not reach it, or null.</summary>
    static string? WhyNotPressable(Stage stage, Node node)
    {
        // A node that takes no clicks itself, such as a label, is pressed through the control around it.
        var control = node;
        while (!control.Touchable && control.Parent != null) control = control.Parent;

        if (control is Pressable { Disabled: true }) return "it is disabled";
        if (stage.Curtain.IsDown) return "the curtain is down";
        if (stage.Root.HitTest(node.StageCenter) is not { } hit) return "nothing takes a click there";
        return hit == control || hit.IsInSubtreeOf(node) ? null : $"the click would go to {hit}";
    }

    static bool TryWait(Stage stage, Func<bool> condition, double timeout)
    {
        for (var waited = 0.0; !condition(); waited += PollInterval)
        {
            if (waited >= timeout) return false;
            stage.Advance(PollInterval);
        }
        return true;
    }

    static IEnumerable<Node> VisibleTree(Node node) => node.Visible ? node.SelectMany(VisibleTree).Prepend(node) : [];

    [DoesNotReturn]
    static void Fail(Stage stage, string message) => Assert.Fail($"{message}\n{stage.Describe()}");
}
