using Tembra.Games.Challenge.Sets.Coconuts;

namespace Tembra.Games.Challenge.Game310;

/// <summary>The coconut game in which the last challenge must be split in another way than the one before it.</summary>
public sealed class Game310_OverrideScript : CoconutController
{
    public const int RememberedChallenge = 4;

    private const int MostRepeats = 5;

    /// <summary>Shows the split that is not to be repeated: a picture for each basket.</summary>
    public required SceneObject sign;
    public required SceneObject[] sides;

    /// <summary>From one coconut up.</summary>
    public required Sprite[] amounts;

    private int opp4LeftData;
    private int opp4RightData;
    private int samePatternCount;
    private bool samePatternDetected;

    protected override bool IsSolved => !RepeatsSplit && base.IsSolved;

    protected override int ShareOfLeft =>
        ChallengeId == RememberedChallenge + 1 && base.ShareOfLeft == opp4LeftData
            ? base.ShareOfLeft + 1
            : base.ShareOfLeft;

    protected override double UnsolvedTime => samePatternDetected ? Times.challangeFailedPromptTime : base.UnsolvedTime;

    private bool RepeatsSplit =>
        ChallengeId == RememberedChallenge + 1 && (leftCount, rightCount) == (opp4LeftData, opp4RightData);

    protected override void OnAnswer(Answer answer)
    {
        base.OnAnswer(answer);
        samePatternDetected = RepeatsSplit;
        if (!samePatternDetected)
            return;
        samePatternCount++;
        ClearTable();
    }

    protected override void CountWrongAnswer()
    {
        if (!samePatternDetected)
            base.CountWrongAnswer();
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (samePatternCount < MostRepeats)
            return base.PlayFeedback(answer);
        wrongSelectedOnce = true;
        return GiveUp(new GiveUpRule());
    }

    protected override void OnQuestionClearing(int challenge)
    {
        if (challenge == RememberedChallenge)
            Remember();
        base.OnQuestionClearing(challenge);
    }

    /// <summary>A child who was helped on is held to the split that it was shown.</summary>
    private void Remember()
    {
        (opp4LeftData, opp4RightData) = (leftCount, rightCount);
        (sides[0].Picture().Sprite, sides[1].Picture().Sprite) = (
            amounts[opp4LeftData - 1],
            amounts[opp4RightData - 1]
        );
        sign.Active = true;
    }
}
