namespace Tembra.Games.Challenge.Game421;

/// <summary>An option that can wiggle once a second, to ask for a tap.</summary>
public sealed class Game_421InteractionManager : InteractionManager
{
    private const double Period = 1;
    private const int Cycles = 2;

    /// <summary>The repeating wiggle. Stopping it lets a wiggle that is under way run to its end.</summary>
    public Routine? Wiggling { get; set; }

    public async Task WiggleOptionCall(SceneObject target, double duration)
    {
        while (true)
        {
            _ = StartRoutine(() => WiggleOption(target, duration));
            await Wait.Seconds(Period);
        }
    }

    private static Task WiggleOption(SceneObject target, double duration) =>
        VisualEffetManager.WiggleOption(target, duration, Cycles, endless: false);
}
