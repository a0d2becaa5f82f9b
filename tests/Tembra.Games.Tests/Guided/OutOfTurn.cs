/*
 * Turns world positions into stage positions and hands them to the host, so that a test can tap or
 * drag something the answer key would not choose.
 */
using Tembra.Games.Kit.Moves;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

/// <summary>Moves that a game's answer key does not hold.</summary>
internal static class OutOfTurn
{
    public static void Tap(this Playtester tester, SceneObject thing) => tester.Host.TapAt(Grip(thing));

    public static void Drag(this Playtester tester, SceneObject thing, Vector2 to) =>
        tester.Host.Drag(Grip(thing), Camera.WorldToStage(to));

    private static Vector2 Grip(SceneObject thing) => Camera.WorldToStage(Move.Tap(thing).Grip);
}
