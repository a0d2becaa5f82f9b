using Tembra.Games.Challenge.Sets.OrderedLights;

namespace Tembra.Games.Challenge.Game400;

/// <summary>
/// The ordered-tap game whose order may name an option more than once, so that a lit one stays in play.
/// </summary>
public sealed class Game_400ChallengeController : LightsController
{
    public override bool HasAllCorrectAnswers => correctAnsGivenForCurrentChallenge >= Order.Length;

    /// <summary>By challenge and option.</summary>
    public required AudioClip[][] voices;

    private Settling echoing;

    protected override bool LocksLitOption => false;
    protected override bool SpendsRightAnswers => false;

    /// <summary>
    /// A player that is tapped twice in a hurry has been tapped once, unless the tune wants it twice.
    /// </summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        if (itemSeqId == ansId && !echoing.IsOver && !IsCorrectTap(itemSeqId))
            return;
        echoing.Begin();
        base.CheckForCorrectAnswer(itemSeqId);
    }

    /// <summary>Each player sounds, and moves, at every tap.</summary>
    protected override void PlayCorrectSound(Answer answer) => Sound(answer.Index);

    protected override void OnLightShown(int option) => Sound(option);

    private void Sound(int player)
    {
        audioManagerInstance.PlayAudioClip(voices[ChallengeId - 1][player]);
        OptionObject(player).Play(Motions.Pulse);
    }
}
