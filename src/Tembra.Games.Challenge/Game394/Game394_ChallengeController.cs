using Tembra.Games.Challenge.Sets.Popping;

namespace Tembra.Games.Challenge.Game394;

/// <summary>
/// Four challenges have one answer. In the fourth the child finds five, each with a sound of its own.
/// </summary>
public sealed class Game394_ChallengeController : LunarPoppingController
{
    public const int FindThemAllChallenge = 4;

    public required AudioClip opp5CorrectSound;

    protected override bool FindsThemAll => ChallengeId is FindThemAllChallenge or > 5;
    protected override double LastClearingTime => 0.25;

    protected override void PlayCorrectSound(Answer answer)
    {
        ShowFrontAvatar();
        if (FindsThemAll)
            audioManagerInstance.PlayAudioClip(opp5CorrectSound);
        else
            base.PlayCorrectSound(answer);
    }
}
