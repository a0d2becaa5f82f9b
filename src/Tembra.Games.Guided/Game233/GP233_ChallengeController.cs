using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Guided.Game233;

/// <summary>
/// The monster game with a picture for each challenge, and a glow behind the right rock in the first four.
/// </summary>
public sealed class GP233_ChallengeController : SwallowingController
{
    public required SceneObject referenceObject;

    /// <summary>By challenge.</summary>
    public required Sprite[] referenceImage;

    public override PlayRules PlayRules { get; } = SwallowingRules with { WrongAnswers = WrongAnswerRule.Forgiven };

    /// <summary>The option that glows in a challenge, if one does.</summary>
    public static int? HighlightedRock(int challenge) =>
        challenge switch
        {
            1 => 0,
            <= 4 => 1,
            _ => null,
        };

    public void HighlightOptionRock(bool showHighlight)
    {
        if (HighlightedRock(ChallengeId) is { } rock)
            ShowMark(Options[rock], showHighlight);
    }

    public void CharacterAnimation()
    {
        CheerHost();
        Celebrate();
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        referenceObject.Picture().Sprite = referenceImage[ChallengeId - 1];
    }

    protected override void OnLost(int challenge) => HighlightOptionRock(false);

    protected override void OpenChallenge(int challenge)
    {
        if (Rules.isPromptSameAsQustion)
            HighlightOptionRock(true);
        base.OpenChallenge(challenge);
    }

    protected override Task AfterTapScored(Answer answer)
    {
        if (correctAnsGivenForCurrentChallenge == 1)
            HighlightOptionRock(false);
        return base.AfterTapScored(answer);
    }
}
