namespace Tembra.Games.Mechanics.Keyboard;

/// <summary>The keyboard of a game whose things stay where the child puts them: the arrows go by where they are now.</summary>
public sealed class RearrangingKeyboard : StageKeyboard
{
    protected override void Move(Func<SceneObject?> inGame, Func<SceneObject?> inSettings)
    {
        var all = Graph.Objects.ToLookup(IsOption);
        currentChallenge[tempchallengeID] = FocusGraph.FromPositions(all[true], all[false]);
        base.Move(inGame, inSettings);
    }
}
