namespace Tembra.Games.Challenge.Game430;

/// <summary>Ticks off the notes of a tune as they are played.</summary>
internal sealed class SongSheet : Component
{
    public required ChallengeController Game { get; init; }
    public required IReadOnlyList<SceneObject> Ticks { get; init; }

    protected override void OnLateUpdate()
    {
        for (int note = 0; note < Ticks.Count; note++)
            Ticks[note].Active = note < Game.correctAnsGivenForCurrentChallenge;
    }
}
