using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game548;

/// <summary>In challenge 1 the two options wiggle in turn, each for as long as it is spoken of.</summary>
public sealed class Override_GP_Game_548_ChallengeController : HandLedController
{
    private const int CyclesPerSecond = 2;

    public required float firstOppWiggleDuration;
    public required float secondOppWiggleDuration;

    public void WiggleObjectInOppOneLeft(SceneObject obj) => WiggleFor(obj, firstOppWiggleDuration);

    public void WiggleObjectInOppOneRight(SceneObject obj) => WiggleFor(obj, secondOppWiggleDuration);

    private void WiggleFor(SceneObject obj, float seconds) =>
        Wiggles.Shake(obj, seconds, CyclesPerSecond * (int)seconds);
}
