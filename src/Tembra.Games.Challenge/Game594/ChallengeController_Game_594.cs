/*
 * Answers taps on options whose pictures change with the challenge. At each start the colliders
 * are traced again from the current sprites. An answer sets the tapped option upright; a right one
 * is then rewarded and enlarged, while a wrong one shakes unless the rules are those of a
 * check-up. RevealOptions takes the enlargement back.
 */
namespace Tembra.Games.Challenge.Game594;

/// <summary>
/// A right tap is rewarded and grows, and a wrong one wiggles. Each option is tapped by its own outline.
/// </summary>
public sealed class ChallengeController_Game_594 : ChallengeController
{
    private const float Grown = 1.1f;

    public required RewardPlayer reward;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { SkipFadeTime = 0.35 };

    /// <summary>
    /// Challenges count from 1, challengeInfoHolder from 0.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) => ChangeSizeOfcollider(challenge - 1);

    protected override void RevealOptions()
    {
        foreach (var option in Options)
            (option.interactionObject.Scale, option.interactionObject.Picture().Alpha) = (Vector2.One, 1);
    }

    protected override void OnAnswer(Answer answer) => answer.Object.Rotation = 0;

    protected override void OnCorrect(Answer answer)
    {
        reward.PlayRewardsWithAsync(answer.Object.Position);
        EnlargeCorrectOption(answer.Object);
    }

    protected override void OnWrong(Answer answer)
    {
        if (!Rules.IsCheckUp)
            wiggleOptions(answer.Object);
    }

    private void wiggleOptions(SceneObject option) => Wiggles.Shake(option);

    private static void EnlargeCorrectOption(SceneObject option) => option.Scale = new Vector2(Grown);

    private void ChangeSizeOfcollider(int index)
    {
        // The sprites must already be those of this challenge, or taps would follow the outlines
        // of the last one.
        foreach (var option in challengeInfoHolder[index].optionInfoHolder)
            option.interactionObject.Require<PolygonCollider>().Points = option
                .interactionObject.Picture()
                .Sprite!.TraceOutline();
    }
}
