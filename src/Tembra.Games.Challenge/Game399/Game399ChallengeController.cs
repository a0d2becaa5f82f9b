using Tembra.Games.Challenge.Sets.Popping;

namespace Tembra.Games.Challenge.Game399;

/// <summary>In every challenge the child finds all the right options, and then the city's host dances.</summary>
public sealed class Game399ChallengeController : PoppingController
{
    public required SceneObject tazlo;

    protected override bool FindsThemAll => true;

    /// <summary>What has been found is on the truck now.</summary>
    public void Load()
    {
        HideMarks(_ => true);
        FadeOptions(option => option.IsCorrect, 0, 0);
    }

    /// <summary>For each thing that is found the host claps, and for the last he dances.</summary>
    public override void Celebrate()
    {
        base.Celebrate();
        if (!challengeCompleted)
            tazlo.Require<Animator>().SetTrigger(Gestures.Clap);
    }

    protected override void CheerHost() => tazlo.Require<Animator>().SetTrigger("Tazlo_Celebration_2");
}
