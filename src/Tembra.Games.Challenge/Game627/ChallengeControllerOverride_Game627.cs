/*
 * Runs a story quiz in which challenge 5 asks for three right answers instead of one. There each
 * right tap is marked and its option closed to further taps, and the game goes back to waiting
 * until all are found. Wrong taps, other challenges and the last find go on to the base class.
 */
using Tembra.Games.Challenge.Sets.Covers;

namespace Tembra.Games.Challenge.Game627;

/// <summary>Questions on a story. The last has three right answers, which are marked and spent one by one.</summary>
public sealed class ChallengeControllerOverride_Game627() : CoverController(storyTime: 17)
{
    public const int FindThreeChallenge = 5;

    private const int Wanted = 3;

    public void UpdateAnswerObjRotation() => Wiggles.StopAll();

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (ChallengeId == FindThreeChallenge && tempIsCorrect)
        {
            ShowMark(Options[itemSeqId]);
            // With its collider off, a found answer takes no second tap, so three different
            // options are needed.
            OptionObject(itemSeqId).Require<Collider>().Enabled = false;
            if (!HasAllCorrectAnswers)
            {
                WaitForAnswer();
                return;
            }
        }
        base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        if (challenge == FindThreeChallenge)
            Rules.totalCorrectOptionsInEachChallenge = Wanted;
    }
}

public sealed class InteractionManagerOverride_Game627 : CoverOption<ChallengeControllerOverride_Game627>;
